import type {InvoiceTitle} from '../../src/api/types/invoice';
import {kept, type MemberCall} from '../route';

const samples = (): InvoiceTitle[] => [
  {
    id: 6801,
    type: 1,
    kind: 2,
    invoiceTitle: '杭州云栖商贸有限公司',
    taxNo: '91330100MA273001X1',
    bankOfDeposit: '杭州银行文三支行',
    account: '3301040160001234567',
    address: '杭州市西湖区文三路478号',
    tel: '0571-88001234',
    isDefault: 1,
  },
  {id: 6802, type: 2, kind: 1, invoiceTitle: '林夏', isDefault: 0},
];

const titles = kept(() => new Map([3001, 3003].map(memberId => [memberId, samples()])));

/** The member's invoice titles. */
export function invoiceTitles(call: MemberCall): InvoiceTitle[] {
  const {memberId} = call.member;
  if (!titles(call).has(memberId)) titles(call).set(memberId, []);
  return titles(call).get(memberId)!;
}
