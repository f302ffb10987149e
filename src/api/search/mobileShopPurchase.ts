import {get, type NoArgument, post} from '../endpoint';
import type {PurchaseBatchLine, PurchaseRecord} from '../types/purchase';

export const postSearchMobileShopPurchaseDeletePurchase = post<{idList: number[]}>(
  '/search/mobile/shop/purchase/deletePurchase',
);
export const postSearchMobileShopPurchaseSavePurchaseBatch = post<{purchaseBatchList: PurchaseBatchLine[]}>(
  '/search/mobile/shop/purchase/savePurchaseBatch',
);
export const postSearchMobileShopPurchaseSaveOrUpdatePurchase = post<{id: number; count: number}>(
  '/search/mobile/shop/purchase/saveOrUpdatePurchase',
);
export const getSearchMobileShopPurchaseGetPurchaseList = get<NoArgument, PurchaseRecord[]>(
  '/search/mobile/shop/purchase/getPurchaseList',
);
export const getSearchMobileShopPurchaseGetPurchaseCount = get(
  '/search/mobile/shop/purchase/getPurchaseCount',
);
