import type {OrderCoupon} from '@/api/types/marketing';
import type {PointsDeductionRow} from '@/api/types/order';
import type {TextId} from '@/services/text';
import {fnGetSkuId, type OrderLine} from './lines';

/** A coupon in an order. One for single goods is tied to the SKU that it lowers. */
export type ChosenCoupon = OrderCoupon & {selectSkuId?: number};

const PLATFORM = 1;
const WHOLE_SHOP = 2;

type Kind = 'platform' | 'shop' | 'goods';
const kindOf = ({belongType, type}: OrderCoupon): Kind =>
  belongType === PLATFORM ? 'platform' : type === WHOLE_SHOP ? 'shop' : 'goods';

/** Ids repeat between the platform's coupons and the vendors'. */
export const couponKey = ({belongType, id}: Pick<OrderCoupon, 'belongType' | 'id'>) => `${belongType}${id}`;

const isSameVendor = (one: OrderCoupon, other: OrderCoupon) =>
  one.memberId === other.memberId && one.roleId === other.roleId;

/** Why a coupon can't join the others. */
export type Refusal = {refusal: TextId};

function addCoupon(
  chosen: ChosenCoupon[],
  coupon: OrderCoupon,
  lines: Pick<OrderLine, 'skuId'>[],
): ChosenCoupon[] | Refusal {
  const kind = kindOf(coupon);
  if (kind === 'platform') {
    const hasOne = chosen.some(other => kindOf(other) === 'platform');
    return hasOne ? {refusal: 'confirmOrder.coupon-only-platform'} : [...chosen, coupon];
  }
  const rivals = chosen
    .filter(other => kindOf(other) !== 'platform' && isSameVendor(other, coupon))
    .map(kindOf);
  if (kind === 'shop') {
    if (rivals.includes('shop')) return {refusal: 'confirmOrder.coupon-only-shop'};
    if (rivals.includes('goods')) return {refusal: 'confirmOrder.coupon-only-commodity'};
    return [...chosen, coupon];
  }
  if (rivals.includes('shop')) return {refusal: 'confirmOrder.coupon-shop-taken'};
  const taken = chosen.map(({selectSkuId}) => selectSkuId);
  const ordered = lines.map(({skuId}) => fnGetSkuId(skuId));
  const selectSkuId = (coupon.suitableSkuIdList ?? [])
    .map(Number)
    .find(id => ordered.includes(id) && !taken.includes(id));
  return selectSkuId ? [...chosen, {...coupon, selectSkuId}] : {refusal: 'confirmOrder.coupon-sku-taken'};
}

/** Ticks or unticks a coupon: one of the platform's; of each vendor one for the whole shop, or one for each SKU. */
export function toggleCoupon(
  chosen: ChosenCoupon[],
  coupon: OrderCoupon,
  lines: Pick<OrderLine, 'skuId'>[],
): ChosenCoupon[] | Refusal {
  const others = chosen.filter(other => couponKey(other) !== couponKey(coupon));
  return others.length < chosen.length ? others : addCoupon(chosen, coupon, lines);
}

/** The coupons that the gateway has chosen in advance, as far as they go together. */
export const preselectedCoupons = (coupons: OrderCoupon[], lines: Pick<OrderLine, 'skuId'>[]) =>
  coupons
    .filter(({select}) => select)
    .reduce<ChosenCoupon[]>((chosen, coupon) => {
      const next = addCoupon(chosen, coupon, lines);
      return 'refusal' in next ? chosen : next;
    }, []);

/** The chosen coupons that are still offered: one may have been used up meanwhile. */
export const renewCoupons = (chosen: ChosenCoupon[], offered: OrderCoupon[]) =>
  chosen.filter(coupon => offered.some(other => couponKey(other) === couponKey(coupon)));

const RANK: Kind[] = ['platform', 'shop', 'goods'];

/** The chosen coupons as an order names them: the platform's, those of whole shops, those for goods by SKU. */
export const sortCoupons = (chosen: ChosenCoupon[]): ChosenCoupon[] =>
  [...chosen].sort(
    (one, other) =>
      RANK.indexOf(kindOf(one)) - RANK.indexOf(kindOf(other)) ||
      (one.selectSkuId ?? 0) - (other.selectSkuId ?? 0),
  );

export const isPlatformPoints = ({relType}: Pick<PointsDeductionRow, 'relType'>) => relType === 0;

const isSameRow = (one: PointsDeductionRow, other: PointsDeductionRow) =>
  isPlatformPoints(one) === isPlatformPoints(other) &&
  one.vendorMemberId === other.vendorMemberId &&
  one.vendorRoleId === other.vendorRoleId;

/** Ticks or unticks points: the platform's, or those of any vendors. Null: the two don't go together. */
export function togglePoints(
  chosen: PointsDeductionRow[],
  row: PointsDeductionRow,
): PointsDeductionRow[] | null {
  const others = chosen.filter(other => !isSameRow(other, row));
  if (others.length < chosen.length) return others;
  return chosen.some(other => isPlatformPoints(other) !== isPlatformPoints(row)) ? null : [...chosen, row];
}

/** The chosen points at their new amounts; what is no longer offered is gone. */
export const renewPoints = (chosen: PointsDeductionRow[], offered: PointsDeductionRow[]) =>
  chosen.flatMap(row => offered.find(other => isSameRow(row, other)) ?? []);
