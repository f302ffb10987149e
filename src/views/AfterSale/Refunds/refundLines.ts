import type {RefundLine} from '@/api/types/afterSale';
import {OfflinePay} from '@/components/Payment/payWays';
import {RETURN_OUTER_STATUS_NOT_RECEIVED, RETURN_OUTER_STATUS_UNCONFIRMED_REFUND} from '@/services/afterSale';

/** Money that came past the platform, of which the buyer has not said yet that it has arrived. */
export const unconfirmedCount = ({detailList}: Pick<RefundLine, 'detailList'>) =>
  (detailList ?? []).filter(
    ({channel, outerStatus}) =>
      channel === OfflinePay &&
      (outerStatus === RETURN_OUTER_STATUS_UNCONFIRMED_REFUND ||
        outerStatus === RETURN_OUTER_STATUS_NOT_RECEIVED),
  ).length;

/** An amount as a share of what the goods have cost, in percent. */
export const shareOf = (amount: number, whole: number) => (whole ? Math.min((amount / whole) * 100, 100) : 0);
