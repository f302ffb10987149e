import type {InvoiceTitle} from '@/api/types/invoice';
import {invoiceBody, invoiceEntry} from './invoiceEntry';

const stored: InvoiceTitle = {
  id: 7,
  type: 1,
  kind: 2,
  invoiceTitle: '云栖商贸',
  taxNo: '91330106MA2',
  tel: '12345678',
  isDefault: 1,
};
const texts = {taxNo: '91330106MA2', bankOfDeposit: '', account: '', address: '', tel: '12345678'};

test.each([
  ['an enterprise', {}, {type: 1, kind: 2, isDefault: 1, invoiceTitle: '云栖商贸', ...texts}],
  ['a person', {type: 2} as const, {type: 2, kind: 2, isDefault: 1, invoiceTitle: '云栖商贸'}],
])('of %s goes out what the form shows', (_, change, body) =>
  expect(invoiceBody({...invoiceEntry(stored), ...change})).toEqual(body),
);
