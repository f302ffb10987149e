/*
 * Defines the /order/feign endpoints, which cover after-sale, settlement, payment, process, member
 * and product data. All of them go through post, so lookups ending in find, list or page are posts
 * just like the updates. No type arguments are given, which leaves the request and response types
 * at post's defaults.
 */
import {post} from '../endpoint';

export const postOrderFeignAfterSalePlatformCouponFind = post('/order/feign/after/sale/platform/coupon/find');
export const postOrderFeignAfterSaleStatusFind = post('/order/feign/after/sale/status/find');
/**
 * The path is after/update, without the sale segment its neighbours have, and the name follows it.
 */
export const postOrderFeignAfterUpdateRefundAmount = post('/order/feign/after/update/refund/amount');
export const postOrderFeignAfterSaleUpdate = post('/order/feign/after/sale/update');
export const postOrderFeignAfterSaleFind = post('/order/feign/after/sale/find');
export const postOrderFeignAfterSaleContractFind = post('/order/feign/after/sale/contract/find');
export const postOrderFeignAfterSaleOrderMemberCheck = post('/order/feign/after/sale/order/member/check');
/**
 * Shares its ending, after/sale/payment/find, with a get under /order/common. The two differ in
 * prefix and method, so they can't be swapped by changing the import alone.
 */
export const postOrderFeignAfterSalePaymentFind = post('/order/feign/after/sale/payment/find');
export const postOrderFeignSettleDeliveriesUpdate = post('/order/feign/settle/deliveries/update');
export const postOrderFeignSettleReconciliationBuyerOrder = post(
  '/order/feign/settle/reconciliation/buyer/order',
);
export const postOrderFeignSettleAccountsSettlementTypeList = post(
  '/order/feign/settle/accounts/settlement/type/list',
);
export const postOrderFeignSettleAccountsSettlementChannelList = post(
  '/order/feign/settle/accounts/settlement/channel/list',
);
export const postOrderFeignSettleBuyerOrderPage = post('/order/feign/settle/buyer/order/page');
export const postOrderFeignSettleAccountInvoiceFind = post('/order/feign/settle/account/invoice/find');
export const postOrderFeignPayCallback = post('/order/feign/pay/callback');
/**
 * Returns to the plain payment path; the three lookups that follow add a parameter segment.
 */
export const postOrderFeignPlatformPaymentFind = post('/order/feign/platform/payment/find');
/**
 * Three parameter lookups differ only in what precedes payment: nothing here, then member, then
 * platform. A wrong import still compiles, since all three have the same default types.
 */
export const postOrderFeignPaymentParameterFind = post('/order/feign/payment/parameter/find');
export const postOrderFeignMemberPaymentParameterFind = post('/order/feign/member/payment/parameter/find');
export const postOrderFeignPlatformPaymentParameterFind = post(
  '/order/feign/platform/payment/parameter/find',
);
export const postOrderFeignRulesFind = post('/order/feign/rules/find');
export const postOrderFeignTradeProcessFind = post('/order/feign/trade/process/find');
export const postOrderFeignPurchaseProcessFind = post('/order/feign/purchase/process/find');
export const postOrderFeignSearchMemberFreeExpressConfigList = post(
  '/order/feign/search/member/free/express/config/list',
);
export const postOrderFeignSearchMemberScoreConfigList = post('/order/feign/search/member/score/config/list');
/**
 * Ends in updateRequisitioned like the next endpoint; only the segment before it, addRequisition
 * or updateRequisition, tells the two apart.
 */
export const postOrderFeignOrderProductAddRequisitionUpdateRequisitioned = post(
  '/order/feign/orderProduct/addRequisition/updateRequisitioned',
);
export const postOrderFeignOrderProductUpdateRequisitionUpdateRequisitioned = post(
  '/order/feign/orderProduct/updateRequisition/updateRequisitioned',
);
export const postOrderFeignVendorLogo = post('/order/feign/vendor/logo');
export const postOrderFeignMemberComment = post('/order/feign/member/comment');
export const postOrderFeignEnhanceUpdate = post('/order/feign/enhance/update');
export const postOrderFeignUpdateContractTextUrl = post('/order/feign/update/contract/text/url');
export const postOrderFeignGoodsPriceByGoods = post('/order/feign/goodsPrice/by/goods');
export const postOrderFeignLogisticsUpdate = post('/order/feign/logistics/update');
/**
 * The last segment is camel case, orderNos, although the words before it are split by slashes.
 */
export const postOrderFeignFindOrderByOrderNos = post('/order/feign/find/order/by/orderNos');
export const postOrderFeignMarketingProductsFind = post('/order/feign/marketing/products/find');
