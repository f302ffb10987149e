/*
 * Binds the mobile warehouse calls, the same set as in warehouse.ts with mobile in the path.
 * Starting and stopping share one path, as do adding and updating.
 */
import {get, post} from '../endpoint';

export const getProductMobileWarehouseDelete = get('/product/mobile/warehouse/delete');
export const getProductMobileWarehouseList = get('/product/mobile/warehouse/list');
export const getProductMobileWarehouseDetails = get('/product/mobile/warehouse/details');
export const getProductMobileWarehouseAll = get('/product/mobile/warehouse/all');
export const postProductMobileWarehouseStartOrStop = post('/product/mobile/warehouse/startOrStop');
export const postProductMobileWarehouseAddOrUpdate = post('/product/mobile/warehouse/addOrUpdate');
