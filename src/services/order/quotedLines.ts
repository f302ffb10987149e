import type {InquiryProduct, QuotationRecord} from '@/api/types/inquiry';
import {isChannel, type ShopAndSiteRecord} from '@/stores/shopTypes';
import {type OrderLinesByShop, shopKey} from './lines';

const SPOT = 1;
const CONSULTING = 2;

type Quotation = Pick<QuotationRecord, 'id' | 'quotationNo' | 'products'> & {agreedAddressId?: number};

/**
 * What checkout needs to order from a quotation: the goods that were asked for, at the price and in the count that the
 * supplier has quoted. All stand under the vendor of the first.
 */
export function quotedLines(
  {id, quotationNo, products, agreedAddressId}: Quotation,
  goods: InquiryProduct[],
  mall: Pick<ShopAndSiteRecord, 'shopId' | 'shopType'> | null,
): OrderLinesByShop {
  const lines = goods.map(asked => {
    const quoted = products?.find(({productId}) => productId === asked.productId);
    const {price, money, purchaseCount} = quoted ?? asked;
    return {
      quoteId: id,
      quoteNo: quotationNo,
      agreedAddressId,
      isInquiry: true,
      skuId: asked.productId,
      commodityId: asked.commodityId,
      name: asked.productName,
      commodityLogo: asked.imgUrl,
      commoditySku: [],
      brand: {name: asked.brand},
      customerCategory: {name: asked.category},
      unitName: asked.unit,
      count: purchaseCount,
      minOrder: asked.minOrder,
      stockCount: asked.stockCount,
      isPublish: true,
      priceType: isChannel(mall?.shopType) ? CONSULTING : SPOT,
      price,
      newPrice: price,
      money,
      estimatePrice: 0,
      taxRate: asked.taxRate,
      isCrossBorder: asked.isCrossBorder ?? false,
      logistics: asked.logistics,
      storeId: mall?.shopId,
      memberId: asked.memberId,
      memberName: asked.memberName,
      memberRoleId: asked.memberRoleId,
      upperCommodityId: asked.upperCommoditySkuId,
      upperMemberId: asked.upperMemberId,
      upperMemberName: asked.upperMemberName,
      upperMemberRoleId: asked.upperMemberRoleId,
      upperMemberRoleName: asked.upperMemberRoleName,
      commodityAreaList: asked.commodityAreaList,
      isAllArea: asked.isAllArea,
      topActivityDetail: {},
    };
  });
  return {[shopKey(goods[0].memberId)]: lines};
}
