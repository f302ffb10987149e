import type {RefundBatch, RefundLine} from '@/api/types/afterSale';
import {OfflinePay} from '@/components/Payment/payWays';
import {RETURN_OUTER_STATUS_NOT_RECEIVED, RETURN_OUTER_STATUS_UNCONFIRMED_REFUND} from '@/services/afterSale';

/** The buyer has not said yet that the money has arrived; also while he misses it. */
export const isOpen = ({outerStatus}: RefundBatch) =>
  outerStatus === RETURN_OUTER_STATUS_UNCONFIRMED_REFUND || outerStatus === RETURN_OUTER_STATUS_NOT_RECEIVED;

/** How many refunds that came past the platform are still open. */
export const unconfirmedCount = ({detailList}: Pick<RefundLine, 'detailList'>) =>
  (detailList ?? []).filter(refund => refund.channel === OfflinePay && isOpen(refund)).length;

/** An amount as a share of what the goods have cost, in percent. */
export const shareOf = (amount: number, whole: number) => (whole ? Math.min((amount / whole) * 100, 100) : 0);
