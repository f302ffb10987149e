/*
 * Turns the shown product into the order lines that checkout takes. orderLinesOf builds one line
 * from the goods, the chosen SKU and the computed prices, and fills its activities through
 * activitiesOf. Both read the product and change nothing in it. Without a campaign the activities
 * are an empty list.
 */
import type {ActivityTag} from '@/api/types/marketing';
import {type OrderLine, type OrderLinesByShop, shopKey} from '@/services/order/lines';
import type {Product} from './useProductDetail';

/** The activities of the shown SKU as an order carries them. */
export const activitiesOf = ({marketingCampaign}: Pick<Product, 'marketingCampaign'>): ActivityTag[] =>
  (marketingCampaign?.tagDetailList ?? []).map(tag => ({
    activityId: tag.activityId,
    preferentialTag: tag.preferentialTag,
    activityType: tag.activityType,
    belongType: tag.belongType,
    concreteType: tag.concreteType,
    ladders: tag.ladders,
    startTime: tag.startTime,
    endTime: tag.endTime,
    canUseCoupon: marketingCampaign?.canUseCoupon,
  }));

/** What checkout is handed when the buyer wants the shown SKU at once: one line of one vendor. */
export function orderLinesOf(
  {productInfo: goods, currentSku, prices, vipParameter, ...product}: Product,
  more: Partial<OrderLine> = {},
): OrderLinesByShop {
  // Before the goods are loaded there is no line to build, and the caller gets an object without
  // vendors.
  if (!goods) return {};
  // The SKU record lacks the attributes in the form that an order wants, so they come from the
  // entry with the same id. If none matches, the specification is empty and the unit price is
  // missing.
  const entry = goods.unitPricePicList.find(({id}) => id === currentSku.skuId);
  // `more` is spread last, so a caller can replace any field, the activities included. newPrice
  // and newAction belong together: 12 pieces on a ladder with 9 for 10 to 99 give the price 9 and
  // that step's number.
  const line: OrderLine = {
    id: 0,
    skuId: currentSku.skuId,
    commodityId: goods.id,
    name: goods.name,
    commodityLogo: goods.mainPic,
    commoditySku: (entry?.attributeAndValueList ?? []).map(
      ({id, customerAttribute, customerAttributeValue}) => ({
        id,
        name: customerAttribute?.name,
        value: customerAttributeValue?.value,
      }),
    ),
    brand: goods.brand,
    customerCategory: goods.customerCategory && {
      id: goods.customerCategory.id,
      name: goods.customerCategory.name,
    },
    unitName: goods.unitName,
    priceType: goods.priceType,
    count: currentSku.quantity,
    minOrder: goods.minOrder,
    stockCount: currentSku.stockNum,
    isPublish: goods.isPublish,
    unitPrice: entry?.unitPrice,
    newPrice: prices.ladderPrice,
    newAction: prices.ladderStep,
    estimatePrice: 0,
    isMemberPrice: goods.isMemberPrice,
    parameter: vipParameter,
    taxRate: goods.taxRate,
    isCrossBorder: goods.isCrossBorder,
    logistics: goods.logistics,
    commodityAreaList: goods.commodityAreaList,
    isAllArea: goods.isAllArea,
    memberId: goods.memberId,
    memberName: goods.memberName,
    memberRoleId: goods.memberRoleId,
    storeId: goods.storeId,
    storeName: goods.storeName,
    storeLogo: product.supplierInfo?.logo,
    upperCommodityId: goods.upperCommodityId,
    upperMemberId: goods.upperMemberId,
    upperMemberName: goods.upperMemberName,
    upperMemberRoleId: goods.upperMemberRoleId,
    upperMemberRoleName: goods.upperMemberRoleName,
    topActivityDetail: {},
    activityDetails: activitiesOf(product),
    ...more,
  };
  // The key is made from the vendor's member id, not from the store's: member 4001 gives
  // shopId_4001.
  return {[shopKey(goods.memberId)]: [line]};
}
