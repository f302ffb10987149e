import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type AddressBookParams = {
  AddressList: object | undefined;
  InvoiceList: object | undefined;
  AddressAdd: object | undefined;
  InvoiceAdd: object | undefined;
};

export const addressBookRoutes: RouteEntry<AddressBookParams>[] = [
  {code: 'AddressList', component: UnbuiltPage},
  {code: 'InvoiceList', component: UnbuiltPage},
  {code: 'AddressAdd', component: UnbuiltPage},
  {code: 'InvoiceAdd', component: UnbuiltPage},
];
