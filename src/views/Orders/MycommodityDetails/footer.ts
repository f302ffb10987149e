import type {BuyerOrder} from '@/api/types/order';
import {
  auditLevel,
  CLOSED,
  COMPLETED,
  isForPoints,
  type Progress,
  TO_PAY,
  TO_RECEIVE,
  TO_SUBMIT,
} from '../orderState';

export type FooterDeed =
  | 'cancel'
  | 'pay'
  | 'reject'
  | 'pass'
  | 'submit'
  | 'receive'
  | 'received'
  | 'remove'
  | 'buyAgain'
  | 'evaluate'
  | 'followParcels';

/** What stands at the foot of an order's page, the next step last. */
export function footerDeeds(
  order: Pick<BuyerOrder, 'innerStatus' | 'orderMode' | 'showComment'>,
  {outerStatus, showReceive}: Progress,
  canCancel = false,
): FooterDeed[] {
  const orCancel = (...deeds: FooterDeed[]): FooterDeed[] => (canCancel ? ['cancel', ...deeds] : deeds);
  if (TO_PAY.includes(outerStatus)) return orCancel('pay');
  if (auditLevel(order)) return orCancel('reject', 'pass');
  if (outerStatus === TO_SUBMIT) return orCancel('submit');
  if (outerStatus === TO_RECEIVE) return [showReceive ? 'receive' : 'received'];
  if (outerStatus === CLOSED) return ['remove'];
  if (outerStatus !== COMPLETED) return [];
  const deeds: FooterDeed[] = isForPoints(order) ? [] : ['buyAgain'];
  // Once it is reviewed the gateway says so.
  if (order.showComment !== false) deeds.push('evaluate');
  return [...deeds, 'followParcels'];
}
