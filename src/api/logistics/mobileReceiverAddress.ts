import {get, post} from '../endpoint';

export const postLogisticsMobileReceiverAddressUpdate = post('/logistics/mobile/receiverAddress/update');
export const getLogisticsMobileReceiverAddressListDefault = get(
  '/logistics/mobile/receiverAddress/list/default',
);
export const postLogisticsMobileReceiverAddressDelete = post('/logistics/mobile/receiverAddress/delete');
export const getLogisticsMobileReceiverAddressGet = get('/logistics/mobile/receiverAddress/get');
export const postLogisticsMobileReceiverAddressAdd = post('/logistics/mobile/receiverAddress/add');
export const getLogisticsMobileReceiverAddressPage = get('/logistics/mobile/receiverAddress/page');
