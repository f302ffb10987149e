import {type Coupon, receivedCoupon} from '../data/coupons';
import {memberGet, page} from '../route';
import {walletOf} from '../state/coupons';

const DAY = 86_400_000;

const STATES = [undefined, 'unused', 'used', 'expired'] as const;

/** Among those still to be used one has just been received, and one is about to end. */
function record(coupon: Coupon, index: number, state: 'unused' | 'used' | 'expired') {
  const now = Date.now();
  const start = now - (state === 'unused' ? (index ? 3 : 0.1) : 40) * DAY;
  const end = state === 'unused' ? now + (index === 1 ? 0.6 : coupon.validDays) * DAY : now - 12 * DAY;
  return {
    ...receivedCoupon(coupon),
    couponId: coupon.id,
    code: `YHQ${coupon.id}${String(coupon.validDays).padStart(2, '0')}`,
    useConditionDesc: coupon.limits
      ? '仅限指定商品使用，不与其他商家券叠加'
      : '全店商品可用，每笔订单限用一张',
    validTimeStart: start,
    validTimeEnd: end,
    effectiveTimeEnd: end,
    creatTime: start,
  };
}

export const couponRoutes = [
  memberGet(
    '/marketing/mobile/coupon/detail/page',
    {current: 'id', pageSize: 'id', status: 'id', shopId: 'id?', memberId: 'id?', roleId: 'id?'},
    ({status, memberId, ...paging}, call) => {
      const state = STATES[status] ?? 'unused';
      const rows = walletOf(call)[state].filter(coupon => !memberId || coupon.memberId === memberId);
      return page(
        rows.map((coupon, index) => record(coupon, index, state)),
        paging,
      );
    },
  ),
  memberGet(
    '/marketing/mobile/coupon/detail/count',
    {memberId: 'id?', roleId: 'id?', shopId: 'id'},
    ({memberId}, call) => ({
      receiveCount: walletOf(call).unused.filter(coupon => !memberId || coupon.memberId === memberId).length,
    }),
  ),
];
