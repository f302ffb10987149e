import {get, post} from '../endpoint';

export const getMarketingCouponActivityPageSelectPage = get('/marketing/coupon/activityPage/select/page');
export const postMarketingCouponActivityPageSelectDetail = post(
  '/marketing/coupon/activityPage/select/detail',
);
