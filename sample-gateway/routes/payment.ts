import type {BuyerPayRequest, OrderCreateRequest} from '../../src/api/types/order';
import {type Call, get, kept, type MemberCall, memberGet, memberPost, post} from '../route';
import {bankAccounts} from '../state/bankAccounts';
import {fundsOf, platformAccount, usableBalance} from '../state/funds';
import {createOrders} from '../state/newOrders';
import {confirmByCode, confirmTrade, pay, tradeOf} from '../state/trades';

const ORDER = {
  shopId: 'id',
  payType: 'number',
  payChannel: 'number',
  totalAmount: 'text',
  products: 'list',
  deliverTimes: 'list',
  coupons: 'list',
  deductions: 'list',
} as const;

/** The newest order of each member, as it came and as it was answered. */
const newest = kept(() => new Map<number, {body: string; time: number; answer: unknown}>());
const A_MOMENT = 5000;

/**
 * A browser or phone sends a call once more by itself when its connection breaks. The same order that comes again at
 * once is that one, and gets the same answer.
 */
export const createOnce = (make: (call: MemberCall) => unknown) => (_: unknown, call: MemberCall) => {
  const {memberId} = call.member;
  const body = call.raw.toString();
  const last = newest(call).get(memberId);
  if (last?.body === body && Date.now() - last.time < A_MOMENT) return last.answer;
  const answer = make(call);
  newest(call).set(memberId, {body, time: Date.now(), answer});
  return answer;
};

const create = (road: Parameters<typeof createOrders>[1]) =>
  createOnce(call => createOrders(call.given as OrderCreateRequest, road, call));

const PARENT = {parentMemberId: 'id', parentMemberRoleId: 'id'} as const;
const VENDOR = {memberId: 'id', roleId: 'id'} as const;

const bankAccountOf = ({memberId}: {memberId: number}, call: Call) => bankAccounts(call).get(memberId);

const PAY_WAYS = [
  {payType: 1, wayId: 1, way: '支付宝'},
  {payType: 1, wayId: 2, way: '微信支付'},
  {payType: 1, wayId: 3, way: '银联支付'},
  {payType: 1, wayId: 4, way: '余额支付'},
  {payType: 2, wayId: 5, way: '线下支付，线上确认'},
  {payType: 3, wayId: 6, way: '授信支付'},
  {payType: 4, wayId: 7, way: '货到付款'},
];

export const paymentRoutes = [
  memberPost('/order/mobile/create/buyer', ORDER, create('buyer')),
  memberPost('/order/mobile/create/group', ORDER, create('group')),
  memberPost('/order/mobile/create/b2b', {...ORDER, quoteId: 'id'}, create('b2b')),
  memberPost(
    '/order/mobile/create/buyer/pay',
    {orderIds: 'ids', payType: 'number', payChannel: 'number', batchNo: 'number'},
    (_, call) => pay(call.given as BuyerPayRequest, call),
  ),
  memberGet('/order/mobile/create/buyer/pay/result', {tradeNo: 'text'}, ({tradeNo}, call) => ({
    paySuccess: tradeOf(tradeNo, call).isPaid,
  })),
  memberPost(
    '/pay/eAccount/allInPay/confirmPay',
    {tradeCode: 'text', verificationCode: 'text'},
    ({tradeCode, verificationCode}, call) => confirmByCode(tradeCode, verificationCode, call),
  ),
  // What WeChat, Alipay and the payment pages tell the platform of a payment.
  post('/pay/sample/confirm', {tradeNo: 'text'}, ({tradeNo}, call) => confirmTrade(tradeNo, call)),

  memberGet('/pay/mobile/pay/way/list', {memberId: 'id', memberRoleId: 'id'}, () => PAY_WAYS),
  memberGet(
    '/pay/mobile/assetAccount/balance',
    {fundMode: 'id', vendorMemberId: 'id', vendorRoleId: 'id'},
    (_, call) => usableBalance(platformAccount(call)),
  ),
  memberGet('/pay/mobile/assetAccount/getUserBalance', {...PARENT, payType: 'id'}, (_, call) =>
    usableBalance(platformAccount(call)),
  ),
  memberGet('/pay/mobile/consumer/credit/getCredit', PARENT, (_, call) => {
    const {quota, usedQuota} = fundsOf(call);
    return {isUsable: quota > 0, canUseQuota: quota - usedQuota};
  }),
  memberGet('/pay/credit/apply/getCreditDetail', {id: 'id'}, (_, call) => {
    const {quota, usedQuota} = fundsOf(call);
    return {quota, usedQuota, canUseQuota: quota - usedQuota};
  }),
  get('/settle/accounts/mobile/account/getAccountConfig', VENDOR, bankAccountOf),
  get('/settle/accounts/common/corporate/account/detail', {...VENDOR, type: 'id'}, bankAccountOf),
];
