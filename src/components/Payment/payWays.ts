import type {Credit} from '@/api/types/account';
import type {SupplierPayWay} from '@/api/types/workbench';
import {priceFormat} from '@/services/money';
import {DELIVERY_TYPE_NO_DELIVERY, DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {formatMessage, joinTexts, type TextId} from '@/services/text';
import type {PayWayMark} from './PayWayIcon';

/** Ids of the ways that a vendor accepts. They differ from the channels of an order. */
export const Integralpay = 0;
export const Alipay = 1;
export const WechatPay = 2;
export const UnionPay = 3;
export const BalancePay = 4;
export const OfflinePay = 5;
export const CreditPay = 6;
export const CashOnDelivery = 7;

export const PAY_WAY: Record<number, TextId> = {
  [Integralpay]: 'creditApplication.jifenzhifu',
  [Alipay]: 'creditApplication.zhifubao',
  [WechatPay]: 'creditApplication.weixinzhifu',
  [UnionPay]: 'creditApplication.yinlianzhifu',
  [BalancePay]: 'creditApplication.yuezhifu',
  [OfflinePay]: 'creditApplication.xianxiazhifuxianshangque',
  [CreditPay]: 'creditApplication.shouxinzhifu',
  [CashOnDelivery]: 'creditApplication.huodaofukuan',
};

/** Online ways have a mark. */
export const PAY_WAY_MARKS: Record<number, PayWayMark | undefined> = {
  [Alipay]: 'alipay',
  [WechatPay]: 'wechat',
  [UnionPay]: 'unionPay',
  [BalancePay]: 'balance',
};

/** The group and the way's id: "1-4" is the balance. */
export type PayWayOptionValue = `${number}-${number}`;

export type PayWayOption = {
  mark?: PayWayMark;
  label: string;
  value: PayWayOptionValue;
  disable: boolean;
  /** What is available. */
  extra: string;
  /** Why the way can't be chosen. */
  helper: string;
};

export type PayWays = {online: PayWayOption[]; other: PayWayOption[]};

/** What the buyer and the vendor have to pay with, as the gateway answered. */
export type Accounts = {
  balance: ApiReply<number>;
  credit: ApiReply<Credit>;
  /** Where a transfer would go; null when the vendor has named no account. */
  transfer: object | null | undefined;
};

export type Payment = {
  totalPrice: number;
  deliveryType?: number;
  /** What is said of a frozen credit account; left out, credit is only called unavailable. */
  frozenCredit?: TextId;
};

const ONLINE = 1;

const available = (amount: number) =>
  joinTexts(
    formatMessage({id: 'purchaseOrder.keyong'}),
    `${formatMessage({id: 'common.unit$'})}${priceFormat(amount)}`,
  );

const refused = (id: TextId) => ({disable: true, helper: formatMessage({id})});

function byBalance({code, message, data}: Accounts['balance'], {totalPrice}: Payment): Partial<PayWayOption> {
  if (code !== CODE_SUCCESS) return {disable: true, helper: message};
  const extra = available(data ?? 0);
  return (data ?? 0) < totalPrice ? {extra, ...refused('purchaseOrder.yuebuzu')} : {extra};
}

function onCredit(
  {code, data}: Accounts['credit'],
  {totalPrice, frozenCredit}: Payment,
): Partial<PayWayOption> {
  if (code !== CODE_SUCCESS) return refused('purchaseOrder.weikaitong');
  if (!data?.isUsable) return refused((data && frozenCredit) || 'purchaseOrder.shouxinbukeyong');
  if (data.canUseQuota < totalPrice) return refused('purchaseOrder.shouxinedubuzu');
  return {extra: available(data.canUseQuota)};
}

const ON_DELIVERY_ONLY = [DELIVERY_TYPE_SELF_PICKUP, DELIVERY_TYPE_NO_DELIVERY];

/** Whether a way can be used for this payment. */
function availability({payType, wayId}: SupplierPayWay, accounts: Accounts, payment: Payment) {
  if (payType === ONLINE) return wayId === BalancePay ? byBalance(accounts.balance, payment) : {};
  if (wayId === OfflinePay) return {disable: !accounts.transfer};
  if (wayId === CreditPay) return onCredit(accounts.credit, payment);
  if (wayId === CashOnDelivery) return {disable: ON_DELIVERY_ONLY.includes(payment.deliveryType ?? 0)};
  return {};
}

/** The vendor's ways as options of a sheet. */
export function payWayOptions(ways: SupplierPayWay[], accounts: Accounts, payment: Payment): PayWays {
  const optionOf = (way: SupplierPayWay): PayWayOption => ({
    mark: way.payType === ONLINE ? PAY_WAY_MARKS[way.wayId] : undefined,
    label: way.way,
    value: `${way.payType}-${way.wayId}`,
    disable: false,
    extra: '',
    helper: '',
    ...availability(way, accounts, payment),
  });
  return {
    online: ways.filter(({payType}) => payType === ONLINE).map(optionOf),
    other: ways.filter(({payType}) => payType !== ONLINE).map(optionOf),
  };
}
