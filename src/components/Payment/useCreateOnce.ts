import {useRef} from 'react';
import type {OrderCreateResult} from '@/api/types/order';
import {Dialog} from '@/components/Dialog';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {type AppParams, usePageNavigation} from '@/services/navigation';
import {type ApiReply, CODE_SUCCESS, hasEndedLogin} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useResetRoute} from '@/services/useResetRoute';
import type {StackEntry} from '@/services/useStackReset';
import {useSubmit} from '@/services/useSubmit';

/** What the gateway says of each new order. */
type Created = Pick<OrderCreateResult, 'orderIds'>;

/** The page of an order that exists, for a buyer who has not paid it; all his orders when its id isn't known. */
export const orderPage = (orderIds?: number[]): StackEntry =>
  orderIds?.[0]
    ? {name: 'MycommodityDetails', params: {orderId: orderIds[0], categoryIndex: 0}}
    : {name: 'MycommodityList'};

/** Orders that went out without an answer, by what they hold. They outlive the page that sent them. */
const unanswered = new Set<string>();

type Options<Order, Result> = {
  create: (order: Order) => Promise<ApiReply<Result>>;
  /** Tells this order from others: the goods, and how many of them. */
  contentOf: (order: Order) => unknown;
  /** The order exists now, and is to be paid. Meanwhile a further press leads to the order. */
  next: (created: Result, order: Order) => unknown;
  /** The gateway has refused it, and the buyer has read why. */
  onRefused?: () => void;
  /** The calling page and those of the payment: they leave the stack when the order takes their place. */
  pages: readonly (keyof AppParams)[];
};

/**
 * Creates one order, whatever the network and the fingers do: one call at a time, none once the order exists, and none
 * without a question when an earlier call got no answer. The page places a `LoadingOverlay`.
 */
export function useCreateOnce<Order, Result extends Created>(options: Options<Order, Result>) {
  const {create, contentOf, next, onRefused, pages} = options;
  const navigation = usePageNavigation();
  const {resetRoute} = useResetRoute();
  const created = useRef<Partial<Created>>(undefined);

  /** Whether the buyer wants an order that may exist already. */
  const askAgain = () =>
    new Promise<boolean>(resolve => {
      Dialog.info({
        content: formatMessage({id: 'payOrder.maybe-created'}),
        cancelText: formatMessage({id: 'payOrder.look-at-orders'}),
        onCancel: () => {
          resolve(false);
          navigation.navigate('MycommodityList');
        },
        okText: formatMessage({id: 'payOrder.order-again'}),
        onOk: () => resolve(true),
      });
    });

  async function send(order: Order, content: string) {
    LoadingOverlay.show();
    try {
      return await create(order);
    } catch (failure) {
      // Without a login no order was made. After any other failure there may be one.
      if (!hasEndedLogin(failure)) unanswered.add(content);
      throw failure;
    } finally {
      LoadingOverlay.hide();
    }
  }

  return useSubmit(async (order: Order) => {
    if (created.current) return resetRoute(pages, [orderPage(created.current.orderIds)]);
    const content = JSON.stringify(contentOf(order));
    if (unanswered.has(content) && !(await askAgain())) return;
    const {code, message, data} = await send(order, content);
    unanswered.delete(content);
    if (code !== CODE_SUCCESS) {
      Toast.show(message || formatMessage({id: 'common.saveRefused'}));
      onRefused?.();
      return;
    }
    created.current = data ?? {};
    if (data?.orderIds?.length) next(data, order);
    else resetRoute(pages, [orderPage()]);
  });
}
