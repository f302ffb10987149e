/*
 * Binds the warehouse calls. startOrStop and addOrUpdate each cover two actions with one path, so
 * there is no separate stop or create call.
 */
import {get, post} from '../endpoint';

export const getProductWarehouseDelete = get('/product/warehouse/delete');
export const getProductWarehouseList = get('/product/warehouse/list');
export const getProductWarehouseDetails = get('/product/warehouse/details');
export const getProductWarehouseAll = get('/product/warehouse/all');
export const postProductWarehouseStartOrStop = post('/product/warehouse/startOrStop');
export const postProductWarehouseAddOrUpdate = post('/product/warehouse/addOrUpdate');
