/*
 * Binds the inventory list and the item number lookup to get, the safety batch update and the
 * distributable inventory query to post.
 */
import {get, post} from '../endpoint';

export const getProductInventoryList = get('/product/inventory/list');
export const getProductInventoryByItemNo = get('/product/inventory/by/item/no');
export const postProductInventorySafetyBatchUpdate = post('/product/inventory/safety/batch/update');
export const postProductInventoryGetWarehouseDistributableInventory = post(
  '/product/inventory/getWarehouseDistributableInventory',
);
