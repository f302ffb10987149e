/*
 * Binds the web forms of the coupon calls, with the same methods and path endings as the mobile
 * group but default types.
 */
import {get, post} from '../endpoint';

export const getMarketingWebCouponDetailCount = get('/marketing/web/coupon/detail/count');
export const getMarketingWebCouponDetailPage = get('/marketing/web/coupon/detail/page');
export const getMarketingWebCouponListByShop = get('/marketing/web/coupon/list/by/shop');
/**
 * A separate path from receive below; in the mobile group this one takes a list and that one a
 * single coupon.
 */
export const postMarketingWebCouponAutoReceive = post('/marketing/web/coupon/auto/receive');
export const postMarketingWebCouponGoodsList = post('/marketing/web/coupon/goods/list');
export const postMarketingWebCouponListByOrder = post('/marketing/web/coupon/list/by/order');
export const postMarketingWebCouponReceive = post('/marketing/web/coupon/receive');
