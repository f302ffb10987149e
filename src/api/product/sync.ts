/*
 * Binds the two sync calls, for commodities and channel commodities, to get.
 */
import {get} from '../endpoint';

export const getProductSyncSyncCommodity = get('/product/sync/syncCommodity');
export const getProductSyncSyncChannelCommodity = get('/product/sync/syncChannelCommodity');
