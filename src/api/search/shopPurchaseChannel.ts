import {get, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {PurchaseRecord} from '../types/purchase';

export const getSearchShopPurchaseChannelGetPurchaseList = get<
  {channelMemberId?: Digits; channelMemberRoleId?: Digits},
  PurchaseRecord[]
>('/search/shop/purchaseChannel/getPurchaseList');
export const getSearchShopPurchaseChannelGetPurchaseCount = get(
  '/search/shop/purchaseChannel/getPurchaseCount',
);
export const postSearchShopPurchaseChannelDeletePurchase = post(
  '/search/shop/purchaseChannel/deletePurchase',
);
export const postSearchShopPurchaseChannelSaveOrUpdatePurchase = post(
  '/search/shop/purchaseChannel/saveOrUpdatePurchase',
);
