/*
 * Exports one get and two posts under /order/cache, for reading, deleting and setting.
 */
import {get, post} from '../endpoint';

export const getOrderCacheGet = get('/order/cache/get');
export const postOrderCacheDelete = post('/order/cache/delete');
export const postOrderCacheSet = post('/order/cache/set');
