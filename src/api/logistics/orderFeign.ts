/*
 * Reads and deletes orders through the feign paths; the list is a POST, so its argument becomes a
 * body.
 */
import {get, post} from '../endpoint';

export const getLogisticsOrderFeignDetail = get('/logistics/order/feign/detail');
export const postLogisticsOrderFeignDelete = post('/logistics/order/feign/delete');
export const postLogisticsOrderFeignList = post('/logistics/order/feign/list');
