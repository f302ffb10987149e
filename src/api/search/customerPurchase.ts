/*
 * Binds the customer purchase calls: count and list go through get, delete and save through post.
 */
import {get, post} from '../endpoint';

export const getSearchCustomerPurchaseGetPurchaseCount = get('/search/customer/purchase/getPurchaseCount');
export const getSearchCustomerPurchaseGetPurchaseList = get('/search/customer/purchase/getPurchaseList');
export const postSearchCustomerPurchaseDeletePurchase = post('/search/customer/purchase/deletePurchase');
export const postSearchCustomerPurchaseSaveOrUpdatePurchase = post(
  '/search/customer/purchase/saveOrUpdatePurchase',
);
/**
 * The batch save has a path of its own, apart from saveOrUpdatePurchase above.
 */
export const postSearchCustomerPurchaseSavePurchaseBatch = post(
  '/search/customer/purchase/savePurchaseBatch',
);
