import {get, post} from '../endpoint';

export const getMarketingMobileCouponDetailPage = get('/marketing/mobile/coupon/detail/page');
export const getMarketingMobileCouponDetailCount = get('/marketing/mobile/coupon/detail/count');
export const postMarketingMobileCouponListByOrder = post('/marketing/mobile/coupon/list/by/order');
export const postMarketingMobileCouponGoodsList = post('/marketing/mobile/coupon/goods/list');
export const postMarketingMobileCouponAutoReceive = post('/marketing/mobile/coupon/auto/receive');
export const postMarketingMobileCouponReceive = post('/marketing/mobile/coupon/receive');
export const getMarketingMobileCouponListByShop = get('/marketing/mobile/coupon/list/by/shop');
