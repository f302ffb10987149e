import {get, post} from '../endpoint';

export const postSearchMobileShopPurchaseDeletePurchase = post('/search/mobile/shop/purchase/deletePurchase');
export const postSearchMobileShopPurchaseSavePurchaseBatch = post(
  '/search/mobile/shop/purchase/savePurchaseBatch',
);
export const postSearchMobileShopPurchaseSaveOrUpdatePurchase = post(
  '/search/mobile/shop/purchase/saveOrUpdatePurchase',
);
export const getSearchMobileShopPurchaseGetPurchaseList = get('/search/mobile/shop/purchase/getPurchaseList');
export const getSearchMobileShopPurchaseGetPurchaseCount = get(
  '/search/mobile/shop/purchase/getPurchaseCount',
);
