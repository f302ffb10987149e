import type {MemberCoupon} from '@/api/types/marketing';
import type {CouponCardData} from '@/components/Coupon';
import {dateFormat} from '@/services/dates';
import {gatewayNow} from '@/services/gatewayClock';

const DAY = 86_400_000;

export const UNUSED = 1;

const minutes = (time: number | undefined) => (time ? dateFormat(time, 'YYYY-MM-DD HH:mm') : '');

/**
 * A coupon as its ticket shows it. `status`: 1 unused, 2 used, 3 expired. One that was received within a day is marked
 * as new, an unused one that ends within a day as ending.
 */
export function couponTicket(coupon: MemberCoupon, status: number, now = gatewayNow()): Ticket {
  const {creatTime, effectiveTimeEnd, validTimeStart, validTimeEnd} = coupon;
  const left = Number(effectiveTimeEnd) - now;
  return {
    ...coupon,
    id: coupon.code,
    status,
    newGet: now - Number(creatTime) < DAY,
    willOver: status === UNUSED && left > 0 && left < DAY,
    effectiveTimeEnd: minutes(validTimeEnd),
    validTimeStart: minutes(validTimeStart),
    validTimeEnd: minutes(validTimeEnd),
  };
}

export type Ticket = CouponCardData & Pick<MemberCoupon, 'couponId' | 'belongType'>;
