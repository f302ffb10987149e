/*
 * Keeps shipper addresses through the mobile paths, with the same AddressForm and AddressRecord as
 * the receiver addresses. It also lists the pickup points of a vendor.
 */
import {get, post} from '../endpoint';
import type {AddressForm, AddressRecord, PickupPoint} from '../types/address';
import type {Digits, Page, Paging} from '../types/common';

export const postLogisticsMobileShipperAddressUpdate = post<AddressForm>(
  '/logistics/mobile/shipperAddress/update',
);
/**
 * The records come wrapped in a Page here, while list/default below gives a bare array, so the two
 * replies can't be handled alike.
 */
export const getLogisticsMobileShipperAddressPage = get<Paging, Page<AddressRecord>>(
  '/logistics/mobile/shipperAddress/page',
);
export const getLogisticsMobileShipperAddressListDefault = get<Partial<Paging>, AddressRecord[]>(
  '/logistics/mobile/shipperAddress/list/default',
);
export const postLogisticsMobileShipperAddressDelete = post<{id: number}>(
  '/logistics/mobile/shipperAddress/delete',
);
export const getLogisticsMobileShipperAddressGet = get<{id: Digits}, AddressRecord>(
  '/logistics/mobile/shipperAddress/get',
);
export const postLogisticsMobileShipperAddressAdd = post<AddressForm>('/logistics/mobile/shipperAddress/add');
/**
 * Both vendor fields are required and receiveId may be left out. The entries are PickupPoint, not
 * AddressRecord, so they don't fit code written for the address lists.
 */
export const getLogisticsMobileShipperAddressStoreList = get<
  {vendorMemberId: Digits; vendorRoleId: Digits; receiveId?: Digits},
  PickupPoint[]
>('/logistics/mobile/shipperAddress/store/list');
