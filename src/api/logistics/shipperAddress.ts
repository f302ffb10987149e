/*
 * Keeps shipper addresses through the paths without mobile, both directly and under the agent
 * segment. Reading one address is typed; the other calls work on plain records.
 */
import {get, post} from '../endpoint';
import type {AddressRecord} from '../types/address';
import type {Digits} from '../types/common';

/**
 * The types equal those of the mobile read, so code that handles an AddressRecord can use either.
 */
export const getLogisticsShipperAddressGet = get<{id: Digits}, AddressRecord>(
  '/logistics/shipperAddress/get',
);
export const getLogisticsShipperAddressPage = get('/logistics/shipperAddress/page');
/**
 * This path has a query segment that the receiver address page under agent lacks, so one can't be
 * derived from the other.
 */
export const getLogisticsShipperAddressAgentQueryPage = get('/logistics/shipperAddress/agent/query/page');
/**
 * The mobile store list demands the vendor fields; this one compiles without an argument.
 */
export const getLogisticsShipperAddressStoreList = get('/logistics/shipperAddress/store/list');
export const postLogisticsShipperAddressUpdate = post('/logistics/shipperAddress/update');
export const postLogisticsShipperAddressDelete = post('/logistics/shipperAddress/delete');
export const postLogisticsShipperAddressAgentDelete = post('/logistics/shipperAddress/agent/delete');
export const postLogisticsShipperAddressAgentUpdate = post('/logistics/shipperAddress/agent/update');
export const postLogisticsShipperAddressAdd = post('/logistics/shipperAddress/add');
export const postLogisticsShipperAddressAgentAdd = post('/logistics/shipperAddress/agent/add');
