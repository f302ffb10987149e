import {get, post} from '../endpoint';
import type {PurchaseCommodityType} from '../types/purchase';

export const postSearchShopPurchaseSaveOrUpdatePurchase = post<{
  commodityUnitPriceId: number;
  count: number;
  purchaseCommodityType?: PurchaseCommodityType;
}>('/search/shop/purchase/saveOrUpdatePurchase');
export const getSearchShopPurchaseGetPurchaseCommodityCount = get(
  '/search/shop/purchase/getPurchaseCommodityCount',
);
export const getSearchShopPurchaseGetPurchaseList = get('/search/shop/purchase/getPurchaseList');
export const getSearchShopPurchaseGetPurchaseCount = get('/search/shop/purchase/getPurchaseCount');
export const postSearchShopPurchaseDeletePurchase = post('/search/shop/purchase/deletePurchase');
export const postSearchShopPurchaseSavePurchaseBatchByMro = post(
  '/search/shop/purchase/savePurchaseBatchByMro',
);
