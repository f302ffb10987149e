import {get, post} from '../endpoint';

export const postSearchMobileShopPurchaseChannelDeletePurchase = post(
  '/search/mobile/shop/purchaseChannel/deletePurchase',
);
export const postSearchMobileShopPurchaseChannelSaveOrUpdatePurchase = post(
  '/search/mobile/shop/purchaseChannel/saveOrUpdatePurchase',
);
export const getSearchMobileShopPurchaseChannelGetPurchaseList = get(
  '/search/mobile/shop/purchaseChannel/getPurchaseList',
);
export const getSearchMobileShopPurchaseChannelGetPurchaseCount = get(
  '/search/mobile/shop/purchaseChannel/getPurchaseCount',
);
