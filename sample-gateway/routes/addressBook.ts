import type {AddressRecord} from '../../src/api/types/address';
import type {InvoiceTitle} from '../../src/api/types/invoice';
import {PATTERN_MAPS} from '../../src/services/patterns';
import {areasWithin} from '../data/districts';
import {pickupPlaceById} from '../data/orderTerms';
import {get, type MemberCall, memberGet, memberPost, page, Refusal} from '../route';
import {addressBook, shipperBook} from '../state/addresses';
import {entryOf, removeEntry, saveEntry} from '../state/entries';
import {invoiceTitles} from '../state/invoiceTitles';

const nameOf = (code: string, parent: string) => areasWithin(parent).find(area => area.code === code)?.name;

const AREA = {
  provinceCode: 'text',
  provinceName: 'text',
  cityCode: 'text?',
  cityName: 'text?',
  districtCode: 'text?',
  districtName: 'text?',
  streetCode: 'text?',
  streetName: 'text?',
} as const;
const ADDRESS = {
  ...AREA,
  phone: 'text',
  areaCode: 'text',
  address: 'text?',
  postalCode: 'text?',
  tel: 'text?',
  isDefault: 'number',
  receiverName: 'text?',
  shipperName: 'text?',
} as const;

function checkAddress({phone, address, provinceCode, provinceName}: Partial<AddressRecord>) {
  if (!PATTERN_MAPS.phone.test(phone ?? '')) throw new Refusal('手机号码格式不正确');
  if (!address?.trim()) throw new Refusal('请填写详细地址');
  if (nameOf(provinceCode ?? '', '') !== provinceName) throw new Refusal('所选地区不存在');
}

/** The calls of one of the member's address books. */
function bookRoutes(
  kind: 'receiverAddress' | 'shipperAddress',
  bookOf: (call: MemberCall) => AddressRecord[],
) {
  const path = `/logistics/mobile/${kind}`;
  return [
    memberGet(`${path}/list/default`, {}, (_, call) => bookOf(call)),
    memberGet(`${path}/page`, {current: 'id', pageSize: 'id'}, (paging, call) => page(bookOf(call), paging)),
    memberPost(`${path}/add`, ADDRESS, (fields, call) => {
      checkAddress(fields as Partial<AddressRecord>);
      saveEntry(bookOf(call), fields as AddressRecord);
    }),
    memberPost(`${path}/update`, {...ADDRESS, id: 'id'}, ({id, ...fields}, call) => {
      checkAddress(fields as Partial<AddressRecord>);
      saveEntry(bookOf(call), fields as AddressRecord, id);
    }),
    memberPost(`${path}/delete`, {id: 'id'}, ({id}, call) => removeEntry(bookOf(call), id)),
  ];
}

const INVOICE = '/settle/accounts/mobile/invoice/message';
const TITLE = {
  type: 'number',
  kind: 'number',
  isDefault: 'number',
  invoiceTitle: 'text',
  taxNo: 'text?',
  bankOfDeposit: 'text?',
  account: 'text?',
  address: 'text?',
  tel: 'text?',
} as const;

function checkTitle({type, taxNo = ''}: Partial<InvoiceTitle>) {
  if (type === 1 && !/^[0-9A-Z]{15,20}$/.test(taxNo)) throw new Refusal('纳税号应为15至20位数字或大写字母');
}

export const addressBookRoutes = [
  ...bookRoutes('receiverAddress', addressBook),
  ...bookRoutes('shipperAddress', shipperBook),
  memberGet('/logistics/mobile/receiverAddress/get', {id: 'id'}, ({id}, call) =>
    entryOf(addressBook(call), id),
  ),
  // Product pages ask here where a vendor sends from.
  get('/logistics/mobile/shipperAddress/get', {id: 'id'}, ({id}, call) => {
    const place = pickupPlaceById(id);
    if (place) return place;
    if (!call.member) throw new Refusal('发货地址不存在');
    return entryOf(shipperBook(call as MemberCall), id);
  }),
  memberGet(`${INVOICE}/list`, {}, (_, call) => invoiceTitles(call)),
  memberGet(`${INVOICE}/details`, {id: 'id'}, ({id}, call) => entryOf(invoiceTitles(call), id)),
  memberGet(
    `${INVOICE}/getDefaultInvoice`,
    {},
    (_, call) => invoiceTitles(call).find(title => title.isDefault) ?? null,
  ),
  memberPost(`${INVOICE}/add`, TITLE, (fields, call) => {
    checkTitle(fields as InvoiceTitle);
    saveEntry(invoiceTitles(call), fields as InvoiceTitle);
  }),
  memberPost(`${INVOICE}/update`, {...TITLE, id: 'id'}, ({id, ...fields}, call) => {
    checkTitle(fields as InvoiceTitle);
    saveEntry(invoiceTitles(call), fields as InvoiceTitle, id);
  }),
  memberPost(`${INVOICE}/delete`, {id: 'id'}, ({id}, call) => removeEntry(invoiceTitles(call), id)),
];
