/*
 * Exports two gets under /order/im, a page and a type list.
 */
import {get} from '../endpoint';

export const getOrderImPage = get('/order/im/page');
export const getOrderImTypeList = get('/order/im/type/list');
