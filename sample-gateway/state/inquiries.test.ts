/** @jest-environment node */
import {inquiryLine} from '../data/inquiries';
import {members} from '../data/members';
import {skuById} from '../data/skus';
import type {MemberCall} from '../route';
import {
  decideQuotation,
  decideRequest,
  documentsOf,
  type RequestForm,
  requestOf,
  writeRequest,
} from './inquiries';

const call = {world: {log() {}}, member: members[4]} as unknown as MemberCall;
const PASS = {state: 1};

test('a request passes its audits and is answered; of the quotations one is accepted, by whoever is first', () => {
  const coffeeMachine = inquiryLine(skuById(101201)!, 3);
  const form: RequestForm = {
    ...{offer: '', paymentType: '', taxes: '', logistics: '', packRequire: '', otherRequire: ''},
    ...{details: '', fullAddress: '', fullAddressId: '', deliveryTime: '', quotationAsTime: ''},
    ...{memberName: '佛山暖屿', memberId: 4002, memberRoleId: 4202, memberRoleName: '供应商'},
    ...{voucherTime: '', enclosureUrls: [], inquiryListProductRequests: [coffeeMachine]},
  };
  const id = writeRequest(form, call);
  decideRequest(id, 0, PASS, call);
  expect(() => decideRequest(id, 1, {state: 0}, call)).toThrow('理由');
  decideRequest(id, 1, {state: 0, cause: '太贵'}, call);
  expect(() => decideRequest(id, 1, PASS, call)).toThrow('同事');

  writeRequest(form, call, id);
  for (const place of [0, 1, 2, 3]) decideRequest(id, place, PASS, call);
  const [first, second] = documentsOf(call).quotations;
  expect(first.products[0]).toMatchObject({price: 2391.08, purchaseCount: 3, money: 7173.24});
  for (const place of [0, 1, 2, 3]) decideQuotation(first.id, place, PASS, call);
  expect([first.isRefused, second.isRefused]).toEqual([false, true]);
  expect(requestOf(id, call).inner).toHaveLength(6);
});
