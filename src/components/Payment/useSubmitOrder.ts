import {PublicApi} from '@/api';
import type {OrderCreateResult} from '@/api/types/order';
import {orderBody, orderRoadOf, orderVendorOf, type PreparedOrder} from '@/services/order/orderBody';
import {useResetRoute} from '@/services/useResetRoute';
import type {StackEntry} from '@/services/useStackReset';
import {useStores} from '@/stores';
import {orderPage, useCreateOnce} from './useCreateOnce';
import {usePayment} from './usePayment';

/** Pages of a checkout, to which nobody comes back from an order that exists. */
export const CHECKOUT_PAGES = ['ConfirmOrder', 'PayOrder', 'OfflineTransfer'] as const;

const contentOf = ({lines}: PreparedOrder) =>
  Object.values(lines)
    .flat()
    .map(({skuId, count}) => [skuId, count]);

/**
 * Submits the order of the confirmation page: `const [submit, isSending] = useSubmitOrder()`, then `submit(order)`.
 * It creates the order once and takes the road of the chosen pay way, and another page takes this one's place whatever
 * comes of the payment. Only after a refusal the page stays; `onRefused` then lets it ask for new prices. The page
 * places a `LoadingOverlay`.
 */
export function useSubmitOrder({onRefused}: {onRefused?: () => void} = {}) {
  const {confirmOrderStore} = useStores();
  const {resetRoute} = useResetRoute();
  const pay = usePayment({codeTip: 'confirmOrder.creat-success-tips'});

  async function goOn(created: OrderCreateResult, {lines, payWay}: PreparedOrder) {
    const message = {...created, ...orderVendorOf(lines)};
    const {orderIds, paymentRequired, storeId, tradeNo} = message;
    const open = (page: StackEntry) => resetRoute(CHECKOUT_PAGES, [page]);
    const result = {orderId: orderIds[0], storeId};
    // The next pages read it from here.
    confirmOrderStore.setOrderMessage(message);

    if (!paymentRequired) {
      open({name: 'SubmitSuccess', params: {...result, tradeNo, isPaid: paymentRequired === false}});
      return;
    }
    const outcome = await pay(message, payWay ?? {});
    // Back from the login, the next press leads to the order.
    if (outcome.kind === 'loggedOut') return;
    if (outcome.kind === 'page') open(outcome.page);
    else if (outcome.kind === 'unpaid') open(orderPage(orderIds));
    else {
      const isPaid = outcome.kind === 'paid';
      open({name: 'SubmitSuccess', params: {...result, tradeNo: outcome.tradeNo, isPaid}});
    }
  }

  return useCreateOnce<PreparedOrder, OrderCreateResult>({
    create: order => PublicApi[`postOrderMobileCreate${orderRoadOf(order.lines)}`](orderBody(order)),
    contentOf,
    next: goOn,
    onRefused,
    pages: CHECKOUT_PAGES,
  });
}
