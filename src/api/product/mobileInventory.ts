/*
 * Mirrors the list, item number and safety batch update calls of inventory.ts under
 * /product/mobile.
 */
import {get, post} from '../endpoint';

export const getProductMobileInventoryList = get('/product/mobile/inventory/list');
export const getProductMobileInventoryByItemNo = get('/product/mobile/inventory/by/item/no');
export const postProductMobileInventorySafetyBatchUpdate = post(
  '/product/mobile/inventory/safety/batch/update',
);
