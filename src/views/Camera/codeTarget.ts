import {productPageOf} from '@/services/productPage';
import {getUrlParams} from '@/services/utilities';

type Scanner = {
  user: {memberId: number; memberRoleId: number} | null;
  /** The shop of the mall that the app stands in. */
  shopId: number | undefined;
};

/** Which page a scanned code leads this user to; none for codes that are not for him, or not ours. */
export function codeTarget(text: string, {user, shopId}: Scanner) {
  const code = getUrlParams(text);
  if (code.authCode && code.codeSign === 'vmCodeSign') {
    return {page: 'ScanLoginConfirm', params: {code: code.authCode}} as const;
  }
  const isOwnOrder =
    user?.memberId === Number(code.buyerMemberId) && user.memberRoleId === Number(code.buyerroleId);
  if (code.path === 'MycommodityDetails' && code.orderId && isOwnOrder) {
    return {page: 'MycommodityDetails', params: {orderId: code.orderId}} as const;
  }
  if (code.teamId && code.commodityId) {
    const {commodityId, skuId, shopId: h5ShopId, teamId: h5TeamId} = code;
    return {page: 'StocksSourcingDetailGroup', params: {commodityId, skuId, h5ShopId, h5TeamId}} as const;
  }
  if (code.commodityId && shopId !== undefined && Number(code.shopId) === shopId) {
    return {
      page: productPageOf(Number(code.priceType)),
      params: {commodityId: Number(code.commodityId)},
    } as const;
  }
  return undefined;
}
