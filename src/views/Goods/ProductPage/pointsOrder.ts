/*
 * Rearranges the goods, the chosen SKU and the vendor's shop into the data of the points order
 * page. Without a shop the store id is 0 and its picture and name are missing. The member price
 * flag becomes 1 or 0, and the specification becomes one text, such as 红；大.
 */
import type {CommodityDetail} from '@/api/types/commodity';
import type {ShopRecord} from '@/api/types/mall';
import type {AppParams} from '@/services/navigation';
import type {SkuRecord} from './skus';

/**
 * Taken from the params of the route itself, so a change in what that page expects shows up here
 * as a type error.
 */
type PointsOrderData = AppParams['IntegralOrder']['orderData'];

/** What the page that orders goods for points is handed. */
export const pointsOrderOf = (
  goods: CommodityDetail,
  sku: SkuRecord,
  shop?: ShopRecord,
): PointsOrderData => ({
  storeId: shop?.id ?? 0,
  storePic: shop?.logo,
  storeName: shop?.name,
  supplyMembersId: goods.memberId,
  supplyMembersRoleId: goods.memberRoleId,
  supplyMembersName: goods.memberName,
  commodity: {
    brand: goods.brand?.name,
    category: goods.customerCategory?.name,
    isMemberPrice: goods.isMemberPrice ? 1 : 0,
    memberId: goods.memberId,
    memberRoleId: goods.memberRoleId,
    minOrder: goods.minOrder,
    commodityName: goods.name,
    commodityId: goods.id,
    commodityLogo: goods.mainPic,
    unit: goods.unitName,
    deliveryType: goods.logistics?.deliveryType,
    logistics: goods.logistics,
    commodityAreaList: goods.commodityAreaList,
    isAllArea: goods.isAllArea,
    skuItem: {
      skuid: sku.skuId,
      commodityUnitPriceAndPicId: sku.commodityUnitPriceAndPicId,
      attributeName: sku.specNames.join('；'),
      unitName: goods.unitName,
      count: sku.quantity,
      showPrice: sku.price,
    },
  },
});
