/*
 * Defines the shared order lookups under /order/common, many of them paged lists. Each path is
 * handed to get or post once, when the module first loads, and importers share the resulting
 * constant. No type arguments are given, so request and response types are whatever those helpers
 * default to.
 */
import {get, post} from '../endpoint';

export const getOrderCommonEnhancePage = get('/order/common/enhance/page');
export const getOrderCommonAgentAfterSalePage = get('/order/common/agent/after/sale/page');
export const getOrderCommonAfterSalePaymentFind = get('/order/common/after/sale/payment/find');
export const getOrderCommonAfterSalePage = get('/order/common/after/sale/page');
export const getOrderCommonProductHistoryPage = get('/order/common/product/history/page');
export const getOrderCommonShopProductHistoryPage = get('/order/common/shop/product/history/page');
export const getOrderCommonPayChannels = get('/order/common/pay/channels');
export const getOrderCommonLogisticsPage = get('/order/common/logistics/page');
export const getOrderCommonProductLogisticsPage = get('/order/common/product/logistics/page');
export const getOrderCommonSettleOrderDetail = get('/order/common/settle/order/detail');
export const getOrderCommonOrderTypes = get('/order/common/order/types');
/**
 * A constant's name doesn't show where its path splits: vendorOrderAssociation is one camel-case
 * segment here, while AfterSale above stands for after/sale. Copy paths rather than rebuild them
 * from names.
 */
export const getOrderCommonPurchaseVendorOrderAssociationPage = get(
  '/order/common/purchase/vendorOrderAssociation/page',
);
export const getOrderCommonPurchaseRequisitionDetailVendorOrderPage = get(
  '/order/common/purchase/requisition/detail/vendorOrder/page',
);
export const getOrderCommonPurchaseVendorOrderConvertPage = get(
  '/order/common/purchase/vendorOrderConvert/page',
);
export const getOrderCommonOuterStatusDropItems = get('/order/common/outerStatus/dropItems');
/**
 * The one lookup in this group that goes through post.
 */
export const postOrderCommonProductProcessFind = post('/order/common/product/process/find');
