import type {BuyerPayRequest, BuyerPayResult} from '../../src/api/types/order';
import type {HeldOrder} from '../data/orderStages';
import {type In, kept, type MemberCall, Refusal} from '../route';
import {sendCode, useCode as spendCode} from './codes';
import {payFromBalance, payOnCredit} from './funds';
import {groupRecord} from './groups';
import {completeGroup, duePayment, moveOn, orderOf, settle} from './orders';
import {checkPayPassword} from './payPasswords';

export const CHANNELS: Record<number, string> = {
  1: '支付宝',
  2: '微信支付',
  4: '余额支付',
  5: '线下转账',
  6: '授信支付',
  7: '货到付款',
  8: '账期支付',
  9: '月结支付',
  11: '微信小程序',
  12: '支付宝',
  13: '银联快捷支付',
  15: '通联快捷支付',
  17: '云闪付',
  18: '商户代付',
};

/** Where the paying service's page lies. */
export const PAY_PAGE = '/pages/pay';

/** A payment on its way. It takes effect once the paying service confirms it. */
type Trade = {amount: number; takeEffect: () => void; isPaid: boolean};

const state = kept(() => ({nextNo: 88_001, trades: new Map<string, Trade>()}));

const dueAmount = (orders: HeldOrder[]) =>
  Math.round(orders.reduce((sum, order) => sum + Number(duePayment(order)?.payAmount ?? 0), 0) * 100) / 100;

export function openTrade(amount: number, takeEffect: () => void, place: In): string {
  const {trades} = state(place);
  const tradeNo = `TN${state(place).nextNo++}`;
  trades.set(tradeNo, {amount, takeEffect, isPaid: false});
  return tradeNo;
}

export function tradeOf(tradeNo: string, place: In): Trade {
  const trade = state(place).trades.get(tradeNo);
  if (!trade) throw new Refusal('交易不存在');
  return trade;
}

/** The paying service has the money. */
export function confirmTrade(tradeNo: string, place: In) {
  const trade = tradeOf(tradeNo, place);
  if (trade.isPaid) return;
  trade.takeEffect();
  trade.isPaid = true;
}

/** What the buyer's phone needs to go on with the payment. */
function codeUrlOf(channel: number, tradeNo: string, amount: number): string {
  if (channel === 1)
    return `https://openapi.velmora.example/gateway.do?trade_no=${tradeNo}&total_amount=${amount}`;
  if (channel === 12 || channel === 17) return `${PAY_PAGE}?tradeNo=${tradeNo}`;
  if (channel !== 2) return '';
  return JSON.stringify(wechatPayment(tradeNo));
}

/** What WeChat has to be told of a payment. */
export const wechatPayment = (tradeNo: string) => ({
  partnerid: '1600000001',
  prepayid: tradeNo,
  noncestr: `n${tradeNo}`,
  timestamp: String(Math.floor(Date.now() / 1000)),
  sign: 'SAMPLE',
});

const BY_PASSWORD: Record<number, (amount: number, call: MemberCall) => void> = {
  4: payFromBalance,
  6: payOnCredit,
};
const AT_ONCE = [8, 9, 18];
/** The order goes out, and nobody has paid yet. */
const ON_DELIVERY = 7;

/** Pays orders by the channel that the buyer has chosen, or sends him where he pays. */
export function pay(request: BuyerPayRequest, call: MemberCall): BuyerPayResult {
  const {orderIds, payChannel, payPassword, vouchers} = request;
  const orders = orderIds.map(id => orderOf(id, call));
  if (!orders.length) throw new Refusal('订单不存在');
  if (!CHANNELS[payChannel]) throw new Refusal('不支持该支付方式');
  if (orders.some(order => order.stage === 'payReview'))
    throw new Refusal('转账凭证正在审核中，请勿重复提交');
  if (orders.some(order => !duePayment(order))) throw new Refusal('订单已支付，请勿重复支付');

  const payOrders = () => {
    for (const order of orders) {
      settle(order, {payChannel, payChannelName: CHANNELS[payChannel]});
      // A group has its last buyer once he has paid.
      const {groupId} = order;
      if (groupId && groupRecord(groupId, call)?.num === 0) completeGroup(groupId, call);
    }
  };
  const tradeNo = openTrade(dueAmount(orders), payOrders, call);
  const trade = tradeOf(tradeNo, call);
  if (payChannel === 5) {
    if (!vouchers?.length) throw new Refusal('请上传转账凭证');
    for (const order of orders) {
      Object.assign(duePayment(order)!, {
        ...{payType: 2, payChannel, payChannelName: CHANNELS[5], vouchers},
        ...{showPay: false, innerStatusName: '待确认支付结果'},
      });
      moveOn(order, 'payReview');
    }
  }
  if (BY_PASSWORD[payChannel]) {
    checkPayPassword(payPassword, call);
    BY_PASSWORD[payChannel](trade.amount, call);
  }
  if (BY_PASSWORD[payChannel] || AT_ONCE.includes(payChannel)) confirmTrade(tradeNo, call);
  if (payChannel === ON_DELIVERY) trade.takeEffect();
  if (payChannel === 13 || payChannel === 15) sendCode(call.member.phone, call, payChannel === 15 ? 5 : 6);
  return {tradeNo, codeUrl: codeUrlOf(payChannel, tradeNo, trade.amount)};
}

/** The bank's code confirms the payment. */
export function confirmByCode(tradeNo: string, code: string, call: MemberCall) {
  tradeOf(tradeNo, call);
  spendCode(call.member.phone, code, call);
  confirmTrade(tradeNo, call);
}
