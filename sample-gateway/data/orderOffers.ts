import type {OrderCoupon} from '../../src/api/types/marketing';
import type {PointsDeductionRow} from '../../src/api/types/order';
import {type Coupon, coupons, keptCoupons, receivedCoupon} from './coupons';
import {shops} from './shops';
import {type Sku, skuById} from './skus';

/** The operator of the malls. */
const PLATFORM = {memberId: 1, memberRoleId: 1};

/** Whether a coupon lowers the price of these goods. */
function suits({limits, memberId}: Coupon, {goods}: Sku) {
  const {productIds, categoryIds, brandIds} = limits ?? {};
  return (
    (!memberId || memberId === goods.memberId) &&
    (!productIds || productIds.includes(goods.id)) &&
    (!categoryIds || categoryIds.some(id => goods.categoryIds.includes(id))) &&
    (!brandIds || brandIds.includes(goods.brandId))
  );
}

/**
 * The coupons that an order of these goods can use, of those that the member has received and of his older ones. The
 * platform's best one is chosen in advance.
 */
export function couponsForOrder(
  skuIds: number[],
  orderAmount: number,
  received: Set<number>,
  spent: Set<number>,
): OrderCoupon[] {
  const skus = skuIds.flatMap(id => skuById(id) ?? []);
  const held = [...keptCoupons, ...coupons.filter(({id}) => received.has(id))];
  const offered = held.flatMap(coupon => {
    if (spent.has(coupon.id)) return [];
    const suitable = skus.filter(sku => suits(coupon, sku));
    if (!suitable.length || orderAmount < coupon.useConditionMoney) return [];
    const isOfPlatform = coupon.belongType === 1;
    const {memberId, memberRoleId: roleId} = isOfPlatform ? PLATFORM : suitable[0].goods;
    const isForShop = !isOfPlatform && !coupon.limits;
    return {
      ...receivedCoupon(coupon),
      ...{memberId, roleId, type: isForShop ? 2 : 1},
      suitableSkuIdList: suitable.map(({id}) => id),
    };
  });
  const platforms = offered.filter(({belongType}) => belongType === 1);
  const best = platforms.toSorted((one, other) => other.denomination - one.denomination)[0];
  return offered.map(coupon => ({...coupon, select: coupon === best}));
}

/** Points may pay this part of an order; a hundred of them are one yuan. */
const PART = 0.1;

type Spent = {vendorMemberId: number; vendorRoleId: number; memberAmount: number; platformAmount: number};

/** What the buyer's points can take off an order: the platform's, or those that he has with some vendors. */
export function pointsForOrder(
  items: Spent[],
  pointsWith: (memberId: number) => number,
): PointsDeductionRow[] {
  const row = (name: string, relType: number, {vendorMemberId, vendorRoleId}: Spent, amount: number) => {
    const currentPoint = pointsWith(vendorMemberId);
    const enablePoint = Math.min(currentPoint, Math.floor(Math.round(amount * 100) * PART));
    return {
      ...{vendorMemberId, vendorRoleId, vendorName: name, relType, deductionRate: 0.01},
      ...{currentPoint, enablePoint, enableDeductionAmount: enablePoint / 100},
    };
  };
  const members = items.flatMap(item => {
    const shop = shops.find(({memberId}) => memberId === item.vendorMemberId);
    return shop ? row(shop.name, 1, item, item.memberAmount) : [];
  });
  const {memberId: vendorMemberId, memberRoleId: vendorRoleId} = PLATFORM;
  const platform = row('平台', 0, {...items[0], vendorMemberId, vendorRoleId}, items[0].platformAmount);
  return [platform, ...members].filter(({enablePoint}) => enablePoint > 0);
}
