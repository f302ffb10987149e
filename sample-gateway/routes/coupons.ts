import {type Coupon, keptCoupons, receivedCoupon} from '../data/coupons';
import {memberGet, page} from '../route';
import {walletOf} from '../state/coupons';

const DAY = 86_400_000;

const STATES = [undefined, 'unused', 'used', 'expired'] as const;

/** Among those still to be used some have just been received. */
function record(coupon: Coupon, state: 'unused' | 'used' | 'expired') {
  const now = Date.now();
  const start = now - (state === 'unused' ? (keptCoupons.includes(coupon) ? 3 : 0.1) : 40) * DAY;
  const received = receivedCoupon(coupon);
  const end = state === 'unused' ? received.validTimeEnd : now - 12 * DAY;
  return {
    ...received,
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
        rows.map(coupon => record(coupon, state)),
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
