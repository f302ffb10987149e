/*
 * Binds the group purchase calls of mobile orders to their paths, all through `post`, even where
 * they read a page or a detail.
 */
import {post} from '../endpoint';
import type {Page, Paging} from '../types/common';
import type {GroupPurchase, OpenGroup} from '../types/marketing';

export const postMarketingMobileActivityOrderGroupPurchaseList = post<
  Paging & {productId: number},
  Page<OpenGroup>
>('/marketing/mobile/activity/order/group/purchase/list');
export const postMarketingMobileActivityOrderGroupPurchaseDetail = post<{id: number}, GroupPurchase>(
  '/marketing/mobile/activity/order/group/purchase/detail',
);
/**
 * Match rows by `orderId`: the type promises neither one row per id sent nor the order of `ids`.
 */
export const postMarketingMobileActivityOrderOrderListGroupPurchase = post<
  {ids: number[]},
  {orderId: number; endTime: number; num: number}[]
>('/marketing/mobile/activity/order/order/list/group/purchase');
/**
 * The doubled `order` sets this path apart from the detail call above, and its types are the
 * defaults of `post`.
 */
export const postMarketingMobileActivityOrderOrderGroupPurchaseDetail = post(
  '/marketing/mobile/activity/order/order/group/purchase/detail',
);
