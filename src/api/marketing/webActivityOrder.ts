/*
 * Binds the web forms of the group purchase calls, all through `post`. It has the four mobile
 * paths and one more, for a shared purchase.
 */
import {post} from '../endpoint';

export const postMarketingWebActivityOrderGroupPurchaseDetail = post(
  '/marketing/web/activity/order/group/purchase/detail',
);
export const postMarketingWebActivityOrderGroupPurchaseList = post(
  '/marketing/web/activity/order/group/purchase/list',
);
/**
 * The second `order` in the path matters: without it this would be the detail call at the top.
 */
export const postMarketingWebActivityOrderOrderGroupPurchaseDetail = post(
  '/marketing/web/activity/order/order/group/purchase/detail',
);
/**
 * Has no counterpart among the mobile paths.
 */
export const postMarketingWebActivityOrderOrderGroupPurchaseShareDetail = post(
  '/marketing/web/activity/order/order/group/purchase/share/detail',
);
export const postMarketingWebActivityOrderOrderListGroupPurchase = post(
  '/marketing/web/activity/order/order/list/group/purchase',
);
