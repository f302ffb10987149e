/*
 * Binds a smaller set of the web coupon and activity goods calls under an `agent` segment. For
 * example, '/marketing/web/coupon/receive' becomes '/marketing/web/agent/coupon/receive'.
 * Automatic receiving and the coupon's goods list are not among them.
 */
import {get, post} from '../endpoint';

export const getMarketingWebAgentCouponListByShop = get('/marketing/web/agent/coupon/list/by/shop');
export const postMarketingWebAgentActivityGoodsCheckQuantity = post(
  '/marketing/web/agent/activity/goods/check/quantity',
);
export const postMarketingWebAgentActivityGoodsDetailTag = post(
  '/marketing/web/agent/activity/goods/detail/tag',
);
export const postMarketingWebAgentActivityGoodsPriceCalculate = post(
  '/marketing/web/agent/activity/goods/price/calculate',
);
export const postMarketingWebAgentCouponListByOrder = post('/marketing/web/agent/coupon/list/by/order');
export const postMarketingWebAgentCouponReceive = post('/marketing/web/agent/coupon/receive');
