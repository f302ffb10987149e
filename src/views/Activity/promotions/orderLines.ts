/*
 * Builds the order lines that checkout reads when goods are bought straight from a promotion. Each
 * exported function looks up the activity of its kind on the goods, wraps it as the line's leading
 * activity and adds the fields that its kind needs. The shared part comes from orderLine:
 * descriptive fields from the SKU record, price and quantity from the deal.
 */
import type {SkuRecord} from '@/api/types/commodity';
import type {CompanionGoods, GoodsActivity} from '@/api/types/marketing';
import {ACTIVITY_COMBINATION_NUMBER, ACTIVITY_GIVECOUPON_NUMBER} from '@/services/order/activityKinds';
import type {LeadingActivity, OrderLine} from '@/services/order/lines';
import {omit} from '@/services/utilities';
import {activityOf, isByAmount, type PromotionGoods} from '../promotionGoods';
import type {Skus} from './useBuyAtOnce';

/**
 * What the buyer settled on the activity page, as opposed to the SKU record, which comes from the
 * gateway.
 */
type Deal = {
  goods: PromotionGoods;
  count: number;
  /** Whose activity it is: 1 the platform's, 2 a merchant's. */
  belongType: number;
};

/** A threshold in money, and one in pieces, as checkout tells them apart. */
const BY_AMOUNT = 5;
const BY_PIECES = 9;

/** The line of goods that are bought at once. Checkout works the activity's price out from it. */
function orderLine(sku: SkuRecord, {goods, count}: Deal, topActivityDetail: LeadingActivity): OrderLine {
  // The price shown on the activity page is used, not one from the SKU record. It is the price of
  // a single piece; the quantity travels separately in count.
  const price = Number(goods.price);
  return {
    id: 0,
    skuId: sku.id,
    commodityId: sku.commodityId,
    name: sku.name,
    commodityLogo: sku.mainPic,
    commoditySku: [],
    brand: {name: sku.brandName},
    customerCategory: {name: sku.customerCategoryName},
    count,
    minOrder: 1,
    stockCount: sku.stockCount,
    unitName: sku.unitName,
    parameter: 1,
    priceType: sku.priceType,
    estimatePrice: price,
    newPrice: price,
    newAction: 0,
    taxRate: sku.taxRate,
    isCrossBorder: sku.isCrossBorder ?? false,
    isMemberPrice: sku.isMemberPrice,
    isPublish: true,
    logistics: sku.logistics,
    commodityAreaList: sku.commodityAreaList,
    isAllArea: sku.isAllArea,
    memberId: sku.memberId,
    memberName: sku.memberName,
    memberRoleId: sku.memberRoleId,
    storeId: sku.storeId,
    storeLogo: sku.storeLogo,
    storeName: sku.storeName,
    upperMemberId: sku.upperMemberId,
    upperMemberName: sku.upperMemberName,
    upperMemberRoleId: sku.upperMemberRoleId,
    upperMemberRoleName: sku.upperMemberRoleName,
    giftList: [],
    activityDetails: [],
    topActivityDetail,
  };
}

/**
 * The activity may be missing. Its id, times and name are then undefined, while the type and the
 * owner are still set from the arguments.
 */
const leading = (activityType: number, belongType: number, activity?: GoodsActivity): LeadingActivity => ({
  activityId: activity?.id,
  activityType,
  belongType,
  startTime: activity?.startTime,
  endTime: activity?.endTime,
  preferentialTag: activity?.activityName,
});

/** One of the goods that the buyer has chosen for a combination. */
export function combinationLine(sku: SkuRecord, deal: Deal): OrderLine {
  const activity = activityOf(deal.goods, ACTIVITY_COMBINATION_NUMBER);
  const line = orderLine(sku, deal, {
    ...leading(ACTIVITY_COMBINATION_NUMBER, deal.belongType, activity),
    canUseCoupon: activity?.allowCoupon,
    concreteType: null,
    combination: {num: activity?.activityDefined?.num, price: activity?.activityDefined?.price},
  });
  // The amount is that of one piece and isn't multiplied by count: one piece at 19.9 gives 19.9.
  return {...line, saleTotalAmount: line.estimatePrice};
}

/** Goods that earn coupons. */
export function couponGiftLine(sku: SkuRecord, deal: Deal): OrderLine {
  // The same activity number is looked up here as in goodsGiftLine; what sets the two lines apart
  // is the fields around it.
  const activity = activityOf(deal.goods, ACTIVITY_GIVECOUPON_NUMBER);
  return {
    ...orderLine(sku, deal, leading(ACTIVITY_GIVECOUPON_NUMBER, deal.belongType, activity)),
    productId: sku.commodityId,
    productName: sku.name,
    productImageUrl: sku.mainPic,
    attribute: sku.attribute,
  };
}

/** Goods that earn other goods; the line names the gifts of every threshold. */
export function goodsGiftLine(sku: SkuRecord, deal: Deal, skus: Skus): OrderLine {
  // Each companion group becomes a ladder with its threshold and gifts, and the line doesn't pick
  // the one that the quantity reaches. Gift records are looked up by number, as the map's keys are
  // numbers. In giftOf the gift's own id is written after the SKU's fields and so replaces the
  // SKU's id: gift 521 of SKU 21 stays 521.
  const {companions = []} = deal.goods;
  const activity = activityOf(deal.goods, ACTIVITY_GIVECOUPON_NUMBER);
  const line = orderLine(sku, deal, {
    ...leading(ACTIVITY_GIVECOUPON_NUMBER, deal.belongType, activity),
    canUseCoupon: activity?.allowCoupon,
    concreteType: isByAmount(deal.goods) ? BY_AMOUNT : BY_PIECES,
    combination: null,
    activityGoods: {productId: sku.commodityId, skuId: sku.id},
    ladders: companions.map(({limitValue, goodsSubsidiaryGroupDetailsList: gifts}) => ({
      limitValue,
      list: gifts.map(gift => giftOf(gift, skus.get(Number(gift.skuId)))),
    })),
    preferentialTagDescs: companions.map(({limitValue, goodsSubsidiaryGroupDetailsList: gifts}) => ({
      desc: '',
      list: gifts.map(({productName, num}) => ({desc: productName, num})),
      limit: limitValue,
    })),
  });
  // The amount is 0 here, unlike in combinationLine; the unit price remains in estimatePrice.
  return {
    ...line,
    saleTotalAmount: 0,
    giveList: [],
    isMain: true,
    parentSkuId: '',
    purchaseCommodityType: 1,
    setMealId: null,
  };
}

/** A gift as checkout reads it; one that the gateway no longer knows keeps its number and count. */
const giftOf = ({id, skuId, num}: CompanionGoods, sku?: SkuRecord) => ({
  ...(sku && omit(sku, ['applyTime', 'commodityId', 'name', 'mainPic', 'stockCount', 'status'])),
  productId: sku?.commodityId,
  productImgUrl: sku?.mainPic,
  productName: sku?.name,
  skuId,
  num,
  id,
});
