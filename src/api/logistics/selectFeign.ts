/*
 * Reads selection lists through the feign paths by POST, while the same list names under
 * /logistics/select are GET calls with a query.
 */
import {post} from '../endpoint';

export const postLogisticsSelectFeignListCompany = post('/logistics/select/feign/listCompany');
export const postLogisticsSelectFeignListFreightTemplate = post(
  '/logistics/select/feign/listFreightTemplate',
);
export const postLogisticsSelectFeignListShipperAddress = post('/logistics/select/feign/listShipperAddress');
