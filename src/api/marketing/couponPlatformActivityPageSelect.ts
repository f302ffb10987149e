import {get, post} from '../endpoint';

export const getMarketingCouponPlatformActivityPageSelectMerchantPage = get(
  '/marketing/coupon/platform/activityPage/select/merchant/page',
);
export const getMarketingCouponPlatformActivityPageSelectPage = get(
  '/marketing/coupon/platform/activityPage/select/page',
);
export const postMarketingCouponPlatformActivityPageSelectDetail = post(
  '/marketing/coupon/platform/activityPage/select/detail',
);
