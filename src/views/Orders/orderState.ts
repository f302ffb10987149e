import type {BuyerOrder, BuyerOrderPayment, BuyerOrderProduct} from '@/api/types/order';
import {DELIVERY_TYPE_LOGISTICS_AND_SELF, DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';

const POINTS_MODES = [10, 11];

/** States between buyer and vendor that decide what a page shows. */
export const TO_SUBMIT = 1;
export const TO_PAY = [6, 8];
export const SENT = 11;
export const TO_RECEIVE = 13;
export const COMPLETED = 100;
export const CLOSED = 101;

/** Paid with points in place of money. */
export const isForPoints = ({orderMode}: Pick<BuyerOrder, 'orderMode'>) => POINTS_MODES.includes(orderMode);

/** The buyer fetches these goods. Where he could choose, the order names a store if he does. */
export const isFetched = (
  {deliverType}: Pick<BuyerOrderProduct, 'deliverType'>,
  {storeId}: Pick<BuyerOrder, 'storeId'>,
) =>
  deliverType === DELIVERY_TYPE_SELF_PICKUP ||
  (deliverType === DELIVERY_TYPE_LOGISTICS_AND_SELF && Boolean(storeId));

/** Where the buyer fetches the order, if nothing of it is sent to him. */
export const pickupPlaceOf = (order: Pick<BuyerOrder, 'products' | 'storeId'>) =>
  order.products?.every(product => isFetched(product, order))
    ? order.products.find(({address}) => address)
    : undefined;

/** The part of the order that is due now. */
export const duePayment = ({payments}: Pick<BuyerOrder, 'payments'>): BuyerOrderPayment | undefined =>
  payments?.find(({showPay}) => showPay);

export const dueAmount = (order: Pick<BuyerOrder, 'payments' | 'totalAmount'>) =>
  duePayment(order)?.payAmount || order.totalAmount;

/** What the buyer can act on: the order, or the one of its deliveries that he looks at. */
export type Progress = {
  outerStatus: number;
  outerStatusName: string;
  batchNo?: number;
  /** The delivery can be received. */
  showReceive?: boolean;
};

/** The place of the delivery that waits for its receipt, or of the first one. */
export const deliveryToReceive = ({deliveries}: Pick<BuyerOrder, 'deliveries'>) =>
  Math.max(
    0,
    (deliveries ?? []).findIndex(({showReceive}) => showReceive),
  );

/** Once something has been sent, an order that waits for its receipt reads as its deliveries do. */
export function progressOf(order: BuyerOrder, chosen = 0): Progress {
  const deliveries = order.deliveries ?? [];
  const delivery = deliveries[chosen] ?? deliveries[0];
  const {outerStatus, outerStatusName} = order;
  const state =
    outerStatus === SENT && delivery
      ? {outerStatus: TO_RECEIVE, outerStatusName: delivery.innerStatusName}
      : {outerStatus, outerStatusName};
  return {...state, batchNo: delivery?.batchNo, showReceive: delivery?.showReceive};
}

const AUDITS: Record<number, 1 | 2 | undefined> = {2: 1, 4: 2};

/** Which approval the order waits for in the buyer's own company, if any. */
export const auditLevel = ({innerStatus}: Pick<BuyerOrder, 'innerStatus'>) => AUDITS[innerStatus];

/** "2026-03-02" of "2026-03-02 10:20:00". */
export const dayOf = (time: string | null | undefined) => (time ?? '').split(' ')[0];
