import type {CommodityDetail} from '@/api/types/commodity';
import type {SkuRecord} from './skus';

/** What the editor of a request for quotation finds on the phone: the goods that the buyer asks a price for. */
export const inquiryOf = (goods: CommodityDetail, {skuId, quantity}: SkuRecord) => ({
  inquiryListProductRequests: [
    {
      productId: skuId,
      commodityId: goods.id,
      productName: goods.name,
      category: goods.customerCategory?.name,
      brand: goods.brand?.name,
      unit: goods.unitName,
      purchaseCount: quantity,
      logistics: goods.logistics,
      memberId: goods.memberId,
      memberRoleId: goods.memberRoleId,
      imgUrl: goods.mainPic,
      isDeleted: false,
      minOrder: goods.minOrder,
    },
  ],
  memberName: goods.memberName,
  memberId: goods.memberId,
  memberRoleId: goods.memberRoleId,
  memberRoleName: goods.memberRoleName,
});
