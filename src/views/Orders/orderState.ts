import type {BuyerOrder, BuyerOrderPayment} from '@/api/types/order';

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
