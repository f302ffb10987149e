import type {BadgeColor} from '@/components/Badge';
import {designColors, type IconName} from '@/components/kit';
import type {TextId} from '@/services/text';
import type {TradeKind} from './routes';

/** States of an account, by `accountStatus`. */
export const StatusMap: Record<number, {color: BadgeColor; text: TextId}> = {
  1: {color: 'green', text: 'pay.funds.normal'},
  2: {color: 'red', text: 'pay.funds.frozen'},
};

/** The records of each kind: what their list and one of them are called, and the operations that they hold. */
export const RECORDS: Record<TradeKind, {list: TextId; one: TextId; operations: number[]}> = {
  RECHARGE: {list: 'pay.record.recharge', one: 'pay.detail.recharge', operations: [1]},
  WIDTHDRAW: {list: 'pay.record.withdraw', one: 'pay.detail.withdraw', operations: [2]},
  TRADING: {list: 'pay.record.trade', one: 'pay.detail.trade', operations: [3, 4, 5]},
};

type Operation = {title: TextId; sign: '+' | '-'; icon: IconName; color: string};

const {DESIGN_GREEN, DESIGN_BLUE} = designColors;

/** What moves the money of an account, by `operation`. */
export const OPERATION_MAP: Record<number, Operation | undefined> = {
  1: {title: 'pay.account.recharge', sign: '+', icon: 'wallet', color: DESIGN_GREEN},
  2: {title: 'pay.account.withdraw', sign: '-', icon: 'upload', color: '#EA8000'},
  3: {title: 'pay.order.pay', sign: '-', icon: 'shoppingcart', color: DESIGN_GREEN},
  4: {title: 'pay.order.refund', sign: '+', icon: 'download', color: DESIGN_BLUE},
  5: {title: 'pay.order.rebate', sign: '+', icon: 'tago', color: DESIGN_GREEN},
};

const COLORS = {
  success: '#00B37A',
  processing: '#3877FF',
  warning: '#FF991F',
  default: '#909399',
  danger: '#ff4d4f',
};

/** How far an operation has come, by `status`. */
export const STATUS_MAP: Record<number, {title: TextId; color: string} | undefined> = {
  1: {title: 'pay.pay.application', color: COLORS.warning},
  2: {title: 'pay.pay.successReview', color: COLORS.success},
  3: {title: 'pay.pay.failReview', color: COLORS.default},
  4: {title: 'pay.pay.withdrawSuccess', color: COLORS.success},
  5: {title: 'pay.pay.withdrawFail', color: COLORS.danger},
  6: {title: 'pay.pay.paying', color: COLORS.processing},
  7: {title: 'pay.pay.payFail', color: COLORS.danger},
  8: {title: 'pay.pay.sure', color: COLORS.success},
  9: {title: 'pay.pay.paySuccess', color: COLORS.success},
};

type TradeType = {picture: string; icon: IconName; color: string};
const TRANSFER: TradeType = {picture: 'e_zhuanzhang_icon.png', icon: 'sharealt', color: DESIGN_BLUE};

/** What moves the money of an e-account, by the word that its records use. */
const TRADE_TYPES: Record<string, TradeType | undefined> = {
  充值: {picture: 'e_chongzhi_icon.png', icon: 'wallet', color: DESIGN_GREEN},
  转账: TRANSFER,
  提现: {picture: 'e-tixian_icon.png', icon: 'upload', color: '#EA8000'},
  退款: {picture: 'e_tuikuan_icon.png', icon: 'download', color: DESIGN_BLUE},
};

export const tradeTypeOf = (name: string): TradeType => TRADE_TYPES[name] ?? TRANSFER;
