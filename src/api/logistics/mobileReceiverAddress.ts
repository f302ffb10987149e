/*
 * Keeps receiver addresses through the mobile paths: an AddressForm goes out on adding and
 * updating, and an AddressRecord comes back on reading.
 */
import {get, post} from '../endpoint';
import type {AddressForm, AddressRecord} from '../types/address';
import type {Digits, Paging} from '../types/common';

export const postLogisticsMobileReceiverAddressUpdate = post<AddressForm>(
  '/logistics/mobile/receiverAddress/update',
);
/**
 * The reply is an array even though the path speaks of a default, so a caller must allow for none
 * or several. The paging fields are optional, and with them the whole argument.
 */
export const getLogisticsMobileReceiverAddressListDefault = get<Partial<Paging>, AddressRecord[]>(
  '/logistics/mobile/receiverAddress/list/default',
);
/**
 * Deleting takes the id as a number while reading takes Digits, so an id held as Digits may need
 * converting first.
 */
export const postLogisticsMobileReceiverAddressDelete = post<{id: number}>(
  '/logistics/mobile/receiverAddress/delete',
);
export const getLogisticsMobileReceiverAddressGet = get<{id: Digits}, AddressRecord>(
  '/logistics/mobile/receiverAddress/get',
);
export const postLogisticsMobileReceiverAddressAdd = post<AddressForm>(
  '/logistics/mobile/receiverAddress/add',
);
export const getLogisticsMobileReceiverAddressPage = get('/logistics/mobile/receiverAddress/page');
