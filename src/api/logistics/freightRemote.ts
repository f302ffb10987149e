/*
 * Calculates freight prices at the freightRemote paths; these are POST calls, so the input travels
 * in the JSON body and not in the query.
 */
import {post} from '../endpoint';

export const postLogisticsFreightRemoteCalFreightPrice = post('/logistics/freightRemote/calFreightPrice');
export const postLogisticsFreightRemoteCalFreightPriceBatch = post(
  '/logistics/freightRemote/calFreightPrice/batch',
);
export const postLogisticsFreightRemoteCalFreightPriceSeparateOrder = post(
  '/logistics/freightRemote/calFreightPrice/separateOrder',
);
