/*
 * Keeps receiver addresses through the paths without mobile. Arguments and replies are plain
 * records, so the AddressForm and AddressRecord of the mobile calls are not checked here.
 */
import {get, post} from '../endpoint';

export const getLogisticsReceiverAddressGet = get('/logistics/receiverAddress/get');
export const getLogisticsReceiverAddressList = get('/logistics/receiverAddress/list');
export const getLogisticsReceiverAddressListDefault = get('/logistics/receiverAddress/list/default');
export const getLogisticsReceiverAddressPage = get('/logistics/receiverAddress/page');
/**
 * The path speaks of a member id and a role id, but the query is a PlainRecord, so a call without
 * them still compiles.
 */
export const getLogisticsReceiverAddressPageByMemberIdAndRoleId = get(
  '/logistics/receiverAddress/pageByMemberIdAndRoleId',
);
export const postLogisticsReceiverAddressAdd = post('/logistics/receiverAddress/add');
export const postLogisticsReceiverAddressDelete = post('/logistics/receiverAddress/delete');
export const postLogisticsReceiverAddressUpdate = post('/logistics/receiverAddress/update');
