import {type Coupon, coupons, formerCoupons, keptCoupons} from '../data/coupons';
import {couponsForOrder} from '../data/orderOffers';
import {type Call, kept} from '../route';

const state = kept(() => ({held: new Map<number, Set<number>>(), spent: new Map<number, Set<number>>()}));

function idsOf(all: Map<number, Set<number>>, {member}: Call): Set<number> {
  const memberId = member?.memberId ?? 0;
  if (!all.has(memberId)) all.set(memberId, new Set());
  return all.get(memberId)!;
}

/** The coupons that the member has received. */
export const heldCoupons = (call: Call) => idsOf(state(call).held, call);

/** Those that lower the price of an order. Each can be used once. */
export const usableCoupons = (skuIds: number[], orderAmount: number, call: Call) =>
  couponsForOrder(skuIds, orderAmount, heldCoupons(call), idsOf(state(call).spent, call));

export function spendCoupons(ids: number[], call: Call) {
  for (const id of ids) idsOf(state(call).spent, call).add(id);
}

/** All coupons of the member, by what has become of them. */
export function walletOf(call: Call): Record<'unused' | 'used' | 'expired', Coupon[]> {
  const spent = idsOf(state(call).spent, call);
  const held = [...coupons.filter(({id}) => heldCoupons(call).has(id)), ...keptCoupons];
  return {
    unused: held.filter(({id}) => !spent.has(id)),
    used: [...held.filter(({id}) => spent.has(id)), ...formerCoupons.used],
    expired: formerCoupons.expired,
  };
}
