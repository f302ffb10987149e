import {post} from '../endpoint';

export const postMarketingMobileActivityOrderGroupPurchaseList = post(
  '/marketing/mobile/activity/order/group/purchase/list',
);
export const postMarketingMobileActivityOrderGroupPurchaseDetail = post(
  '/marketing/mobile/activity/order/group/purchase/detail',
);
export const postMarketingMobileActivityOrderOrderListGroupPurchase = post(
  '/marketing/mobile/activity/order/order/list/group/purchase',
);
export const postMarketingMobileActivityOrderOrderGroupPurchaseDetail = post(
  '/marketing/mobile/activity/order/order/group/purchase/detail',
);
