import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import type {SkuRecord} from './skus';
import type {Product} from './useProductDetail';

const OPERATIONS = {add: 1, buyNow: 2} as const;

/** Asks whether the activities let the buyer have so many, and says it when they don't. */
export async function fetchCheckQuantity(
  operation: keyof typeof OPERATIONS,
  {skuId, quantity}: SkuRecord,
  {productInfo, source}: Pick<Product, 'productInfo' | 'source'>,
): Promise<boolean> {
  if (!productInfo) return false;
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
  if (code === CODE_SUCCESS) return true;
  const num = /\d+/.exec(message ?? '')?.[0];
  const why = message || formatMessage({id: 'common.saveRefused'});
  Toast.show(num ? formatMessage({id: 'stocksSourcing.limit.tip', num}) : why);
  return false;
}
