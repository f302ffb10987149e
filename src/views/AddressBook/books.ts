import {PublicApi} from '@/api';
import type {AddressForm, AddressRecord} from '@/api/types/address';
import type {Digits} from '@/api/types/common';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {AddressKind} from './routes';

type Book = {
  /** Names the tab, and the area in the form. */
  area: TextId;
  areaPrompt: TextId;
  addText: TextId;
  none: TextId;
  nameField: 'receiverName' | 'shipperName';
  nameLabel: TextId;
  list: () => Promise<ApiReply<AddressRecord[]>>;
  get: (query: {id: Digits}) => Promise<ApiReply<AddressRecord>>;
  add: (address: AddressForm) => Promise<ApiReply<unknown>>;
  update: (address: AddressForm) => Promise<ApiReply<unknown>>;
  remove: (query: {id: number}) => Promise<ApiReply<unknown>>;
};

const ALL = {current: '1', pageSize: '30'};

/** A member's two address books. */
export const BOOKS: Record<AddressKind, Book> = {
  '0': {
    area: 'formInfo.address.receipt',
    areaPrompt: 'formInfo.address.pleReceipt',
    addText: 'formInfo.address.addReceipt',
    none: 'formInfo.address.noReceipt',
    nameField: 'receiverName',
    nameLabel: 'formInfo.address.peopleReceipt',
    list: () => PublicApi.getLogisticsMobileReceiverAddressListDefault(ALL),
    get: PublicApi.getLogisticsMobileReceiverAddressGet,
    add: PublicApi.postLogisticsMobileReceiverAddressAdd,
    update: PublicApi.postLogisticsMobileReceiverAddressUpdate,
    remove: PublicApi.postLogisticsMobileReceiverAddressDelete,
  },
  '1': {
    area: 'formInfo.address.send',
    areaPrompt: 'formInfo.address.pleSend',
    addText: 'formInfo.address.addSend',
    none: 'formInfo.address.noSend',
    nameField: 'shipperName',
    nameLabel: 'formInfo.address.peopleSend',
    list: () => PublicApi.getLogisticsMobileShipperAddressListDefault(ALL),
    get: PublicApi.getLogisticsMobileShipperAddressGet,
    add: PublicApi.postLogisticsMobileShipperAddressAdd,
    update: PublicApi.postLogisticsMobileShipperAddressUpdate,
    remove: PublicApi.postLogisticsMobileShipperAddressDelete,
  },
};
