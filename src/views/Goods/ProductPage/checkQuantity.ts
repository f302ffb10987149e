import {PublicApi} from '@/api';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import type {SkuRecord} from './skus';
import type {Product} from './useProductDetail';

const OPERATIONS = {add: 1, buyNow: 2} as const;

/** Asks whether the activities let the buyer have so many. Gives the reason when they don't. */
export async function quantityRefusal(
  operation: keyof typeof OPERATIONS,
  {skuId, quantity}: SkuRecord,
  {productInfo, source}: Pick<Product, 'productInfo' | 'source'>,
): Promise<string | undefined> {
  if (!productInfo) return formatMessage({id: 'common.saveRefused'});
  const {code, message} = await PublicApi.postMarketingMobileActivityGoodsCheckQuantity({
    operateType: OPERATIONS[operation],
    shopId: source.shopId,
    productId: productInfo.id,
    skuId,
    commodityType: source.commodityType,
    quantity,
    upperMemberId: productInfo.memberId,
    upperRoleId: productInfo.memberRoleId,
  });
  if (code === CODE_SUCCESS) return undefined;
  const num = /\d+/.exec(message ?? '')?.[0];
  if (num) return formatMessage({id: 'stocksSourcing.limit.tip', num});
  return message || formatMessage({id: 'common.saveRefused'});
}
