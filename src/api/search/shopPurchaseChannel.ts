import {get, post} from '../endpoint';

export const getSearchShopPurchaseChannelGetPurchaseList = get(
  '/search/shop/purchaseChannel/getPurchaseList',
);
export const getSearchShopPurchaseChannelGetPurchaseCount = get(
  '/search/shop/purchaseChannel/getPurchaseCount',
);
export const postSearchShopPurchaseChannelDeletePurchase = post(
  '/search/shop/purchaseChannel/deletePurchase',
);
export const postSearchShopPurchaseChannelSaveOrUpdatePurchase = post(
  '/search/shop/purchaseChannel/saveOrUpdatePurchase',
);
