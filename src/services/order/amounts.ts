import type {OrderCoupon} from '@/api/types/marketing';
import type {PaymentFindResult, PayWay, PointsDeductionRow} from '@/api/types/order';
import {addMoney, multiplyMoney, roundMoney, subtractMoney, writeMoney} from '@/services/money';
import {CARRIAGE_TYPE_BUYER, DELIVERY_TYPE_LOGISTICS} from './constants';
import {fnGetSkuId, type OrderLine, type OrderLinesByShop} from './lines';
import {isPaidFor, unitPriceOf} from './shops';

export const allLines = (lines: OrderLinesByShop): OrderLine[] => Object.values(lines).flat();

/** What the lines cost together, exactly. */
const costOf = (lines: OrderLine[]) =>
  addMoney(...lines.filter(isPaidFor).map(line => multiplyMoney(unitPriceOf(line), line.count)));

/** The price that a goods card shows at checkout. */
export const fnGetNewEstimatePrice = (line: OrderLine): number =>
  line.isInquiry ? (line.newPrice ?? 0) : line.handPrice || unitPriceOf(line);

export const fnGetPromotionAmount = (lines: OrderLinesByShop) =>
  writeMoney(Math.max(0, addMoney(...allLines(lines).map(({saleTotalAmount}) => saleTotalAmount))));

export const fnGetselectCouponMoney = (coupons: OrderCoupon[]) =>
  writeMoney(addMoney(...coupons.map(({denomination}) => denomination)));

export const fnGetselectIntegralMoney = (deductions: PointsDeductionRow[]) =>
  writeMoney(addMoney(...deductions.map(({enableDeductionAmount}) => enableDeductionAmount)));

/** The duty on goods from abroad, at their ladder prices; null when there are none. */
export function taxOf(lines: OrderLine[]): string | null {
  const foreign = lines.filter(({isCrossBorder}) => isCrossBorder);
  const taxes = foreign.map(({taxRate, count, newPrice}) => multiplyMoney(taxRate, count, newPrice, 0.01));
  return foreign.length ? writeMoney(addMoney(...taxes)) : null;
}

type Order = {
  lines: OrderLinesByShop;
  freight: number | string;
  coupons: OrderCoupon[];
  deductions: PointsDeductionRow[];
  payNodes?: PaymentFindResult['payNodes'];
};

export type Amounts = {
  goods: string;
  freight: string;
  tax: string | null;
  promotion: string;
  coupon: string;
  points: string;
  /** To be paid now: all of it, or the first instalment. */
  total: string;
  /** The same before points are taken off. */
  totalBeforePoints: string;
};

/** Every amount of an order, with two decimals. */
export function amountsOf({lines, freight, coupons, deductions, payNodes = []}: Order): Amounts {
  const goods = roundMoney(costOf(allLines(lines)));
  const tax = taxOf(allLines(lines));
  const coupon = fnGetselectCouponMoney(coupons);
  const points = fnGetselectIntegralMoney(deductions);
  const share = payNodes.length > 1 ? payNodes[0].payRate : 1;
  const toPay = (...deducted: string[]) =>
    writeMoney(multiplyMoney(Math.max(0, subtractMoney(addMoney(goods, freight, tax), ...deducted)), share));
  return {
    goods: writeMoney(goods),
    freight: writeMoney(freight),
    tax,
    promotion: fnGetPromotionAmount(lines),
    coupon,
    points,
    total: toPay(coupon, points),
    totalBeforePoints: toPay(coupon),
  };
}

/** Activities say whether coupons go along with them. */
const admitsCoupons = ({topActivityDetail, activityDetails = []}: OrderLine) =>
  (!topActivityDetail?.activityId || Number(topActivityDetail.canUseCoupon) === 1) &&
  activityDetails.every(({canUseCoupon}) => Number(canUseCoupon) === 1);

/** Asks for the coupons that an order can use. */
export const couponQuery = (lines: OrderLinesByShop, shopId?: number) => ({
  shopId,
  goodsList: Object.values(lines).flatMap(shop => {
    const vendor = shop.find(({memberId}) => memberId);
    if (!vendor) return [];
    const {memberId, memberRoleId: roleId} = vendor;
    return {memberId, roleId, skuIdList: shop.map(({skuId}) => fnGetSkuId(skuId))};
  }),
  orderAmount: writeMoney(costOf(allLines(lines).filter(admitsCoupons))),
});

/** What the buyer spends with each vendor, of which points may pay a part. */
export const pointsQuery = (lines: OrderLinesByShop, coupons: OrderCoupon[], total: string) =>
  Object.values(lines).flatMap(shop => {
    const {memberId, memberRoleId} = shop[0] ?? {};
    if (!memberId || !memberRoleId) return [];
    const own = coupons.filter(coupon => coupon.memberId === memberId && coupon.roleId === memberRoleId);
    const spent = subtractMoney(costOf(shop), ...own.map(({denomination}) => denomination));
    return {
      vendorMemberId: memberId,
      vendorRoleId: memberRoleId,
      memberAmount: Math.min(Math.max(0, roundMoney(spent)), Number(total)),
      platformAmount: Number(total),
    };
  });

/** The goods whose freight the buyer pays by the vendor's template. */
export const freightItems = (lines: OrderLine[]) =>
  lines.flatMap(line => {
    const {memberId, memberRoleId: roleId, count} = line;
    const {deliveryType, carriageType, useTemplate, templateId, weight = 0} = line.logistics ?? {};
    const isCharged = deliveryType === DELIVERY_TYPE_LOGISTICS && carriageType === CARRIAGE_TYPE_BUYER;
    if (!isCharged || !useTemplate || !templateId) return [];
    return {memberId, roleId, refPrice: unitPriceOf(line), templateId, weight, count};
  });

const NEVER_OFFERED = 3;

/** The pay ways by group, in the order of the groups' numbers. */
export function initPayType<Way extends Pick<PayWay, 'payType' | 'payTypeName'>>(ways: Way[]) {
  const types = [...new Set(ways.map(({payType}) => payType))].filter(type => type !== NEVER_OFFERED);
  return types
    .sort((one, other) => one - other)
    .map(payType => {
      const payChannels = ways.filter(way => way.payType === payType);
      return {payType, payTypeName: payChannels[0].payTypeName, payChannels};
    });
}
