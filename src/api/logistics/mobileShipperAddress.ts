import {get, post} from '../endpoint';

export const postLogisticsMobileShipperAddressUpdate = post('/logistics/mobile/shipperAddress/update');
export const getLogisticsMobileShipperAddressPage = get('/logistics/mobile/shipperAddress/page');
export const getLogisticsMobileShipperAddressListDefault = get(
  '/logistics/mobile/shipperAddress/list/default',
);
export const postLogisticsMobileShipperAddressDelete = post('/logistics/mobile/shipperAddress/delete');
export const getLogisticsMobileShipperAddressGet = get('/logistics/mobile/shipperAddress/get');
export const postLogisticsMobileShipperAddressAdd = post('/logistics/mobile/shipperAddress/add');
export const getLogisticsMobileShipperAddressStoreList = get('/logistics/mobile/shipperAddress/store/list');
