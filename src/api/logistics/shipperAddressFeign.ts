/*
 * Reads shipper addresses through the feign paths: one by GET, the list by POST with a body.
 */
import {get, post} from '../endpoint';

export const getLogisticsShipperAddressFeignGet = get('/logistics/shipperAddress/feign/get');
export const postLogisticsShipperAddressFeignList = post('/logistics/shipperAddress/feign/list');
