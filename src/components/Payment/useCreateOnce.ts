import {useRef} from 'react';
import type {OrderCreateResult} from '@/api/types/order';
import {sendOnce} from '@/components/Dialog/sendOnce';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {type AppParams, usePageNavigation} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {useResetRoute} from '@/services/useResetRoute';
import {useSave} from '@/services/useSave';
import type {StackEntry} from '@/services/useStackReset';
import {useStores} from '@/stores';

const TO_PAY_TAB = 4;

/** What the gateway says of each new order. */
type Created = Pick<OrderCreateResult, 'orderIds'>;

/**
 * Where a buyer finds what he has ordered and not paid: the order's page, or those that wait for a payment when each
 * shop got its own; all his orders when their ids aren't known.
 */
export function orderPage(orderIds: number[] = []): StackEntry {
  const [orderId, ...others] = orderIds;
  if (!orderId) return {name: 'MycommodityList'};
  return others.length
    ? {name: 'MycommodityList', params: {Index: TO_PAY_TAB}}
    : {name: 'MycommodityDetails', params: {orderId, categoryIndex: 0}};
}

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
  const {confirmOrderStore} = useStores();
  const created = useRef<Partial<Created>>(undefined);

  return useSave<Result, [Order]>(
    async order => {
      if (created.current) return resetRoute(pages, [orderPage(created.current.orderIds)]);
      return sendOnce(() => LoadingOverlay.during(create(order)), {
        content: contentOf(order),
        question: 'payOrder.maybe-created',
        lookText: 'payOrder.look-at-orders',
        look: () => navigation.navigate('MycommodityList'),
      });
    },
    {
      recheck: onRefused,
      tell(data) {
        created.current = data ?? {};
        confirmOrderStore.noteOrder();
      },
      // Nothing waits for the payment: a press meanwhile leads to the order.
      next(data, order) {
        if (data?.orderIds?.length) next(data, order);
        else resetRoute(pages, [orderPage()]);
      },
    },
  );
}
