import type {AddressRecord} from '@/api/types/address';
import type {Digits} from '@/api/types/common';
import type {InvoiceTitle} from '@/api/types/invoice';
import {page, type RouteEntry} from '@/services/route';

/** "0" where the member receives goods, "1" where he ships them from. */
export type AddressKind = '0' | '1';

type AddressListParams = {
  /** The kind that shows first; only its addresses can be chosen. */
  active?: AddressKind;
  /** Receives the chosen address. */
  addressList?: (address: AddressRecord & {fullAddress: string}) => void;
  /** The key alone, also with null, makes the chosen address that of the order in preparation. */
  handleSelectAddress?: ((address: AddressRecord) => void) | null;
};

type InvoiceListParams = {
  /** Present, a tap chooses. A function also hears null: no invoice. 1 stands for an opener that only listens. */
  setInvoice?: ((title: InvoiceTitle | null) => void) | 1;
  /** Receives the chosen title. Called without one after a deletion, it may answer with the title that is in use. */
  getInvoice?: ((title?: InvoiceTitle) => void) | (() => InvoiceTitle | null);
  /** The list stays open after a tap. */
  istype?: 'mine';
};

/** Without an id the form makes a new entry. */
type EntryForm = {id?: Digits; refresh?: () => void};

export type AddressBookParams = {
  AddressList: AddressListParams | undefined;
  InvoiceList: InvoiceListParams | undefined;
  /** `handleSelectAddress` goes on to the list, if the form has to open one. */
  AddressAdd: (EntryForm & Pick<AddressListParams, 'active' | 'handleSelectAddress'>) | undefined;
  InvoiceAdd: EntryForm | undefined;
};

export const addressBookRoutes: RouteEntry<AddressBookParams>[] = [
  {code: 'AddressList', component: page(() => import('./AddressList'))},
  {code: 'InvoiceList', component: page(() => import('./InvoiceList'))},
  {code: 'AddressAdd', component: page(() => import('./AddressAdd'))},
  {code: 'InvoiceAdd', component: page(() => import('./InvoiceAdd'))},
];
