import type {Coupon} from '@/api/types/marketing';
import {dateFmt, dateFormat} from '@/services/dates';
import {formatMessage} from '@/services/text';
import type {CouponCardData} from './types';

export const ownerOf = ({belongType}: CouponCardData) =>
  formatMessage({id: belongType === 1 ? 'components.coupon.belongType.1' : 'components.coupon.belongType.2'});

/** A moment, also one in digits, becomes a date; another text stays as it is. */
const dateOf = (end: CouponCardData['effectiveTimeEnd']) =>
  /^\d+$/.test(String(end)) ? dateFormat(end, 'YYYY-MM-DD HH:mm') : (end ?? '');

/** Until when a coupon is valid. */
export const validityOf = ({invalidDay, effectiveTimeEnd}: CouponCardData) =>
  invalidDay
    ? formatMessage({id: 'components.coupon.invalidDay', data: invalidDay})
    : `${formatMessage({id: 'components.coupon.effectiveTimeEnd'})} ${dateOf(effectiveTimeEnd)}`;

/** For the card: it writes the end of a coupon by itself, but not the whole period. */
export const withDates = <Data extends Coupon>({validTimeStart, validTimeEnd, ...coupon}: Data) => ({
  ...coupon,
  effectiveTimeEnd: validTimeEnd,
  ...(validTimeStart && {validTimeStart: dateFmt(validTimeStart)}),
  ...(validTimeEnd && {validTimeEnd: dateFmt(validTimeEnd)}),
});
