import type {Given} from '@/services/route';
import type {OrderMessage} from '@/stores/confirmOrderStore';
import type {PaymentParams} from '../routes';

type Opened = Given<PaymentParams['SubmitSuccess']>;

/**
 * The order that the page is about; none where each shop got its own and all were paid together. What is kept of the
 * last created order counts, unless the page was opened for another one; a link to the page names none.
 */
export function submittedOrder({orderId, storeId, tradeNo}: Opened, message: OrderMessage) {
  const [lastId, ...others] = message.orderIds ?? [];
  const isAbout = !orderId || Number(orderId) === lastId;
  const order =
    isAbout && message.tradeNo && message.storeId
      ? {orderId: lastId, storeId: message.storeId, tradeNo: message.tradeNo}
      : {orderId: Number(orderId) || undefined, storeId, tradeNo};
  return isAbout && others.length ? {...order, orderId: undefined} : order;
}
