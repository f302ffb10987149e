import {post} from '../endpoint';

export const postMarketingCouponFeignDetailList = post('/marketing/coupon/feign/detail/list');
export const postMarketingCouponFeignOrderCancel = post('/marketing/coupon/feign/order/cancel');
export const postMarketingCouponFeignOrderCheck = post('/marketing/coupon/feign/order/check');
export const postMarketingCouponFeignOrderSave = post('/marketing/coupon/feign/order/save');
