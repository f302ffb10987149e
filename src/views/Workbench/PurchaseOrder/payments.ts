import type {Instalment, PurchaseOrder} from '@/api/types/order';
import {subtractMoney} from '@/services/money';
import type {TextId} from '@/services/text';
import {isJSONStr} from '@/services/utilities';
import type {StateTable} from '../document';

/** Where a payment stands. */
export const PAYMENT_STATE: StateTable = {
  1: {name: 'workbench.dzf', tag: 'blue', badge: 'blue'},
  2: {name: 'workbench.dqrzfjg', tag: 'orange', badge: 'orange'},
  3: {name: 'workbench.qrdz', tag: 'green', badge: 'green'},
  4: {name: 'workbench.qrwdz', tag: 'red', badge: 'red'},
};

/** How a payment is made, by its `payWay`. */
export const PAYMENT_WAY: Record<number, TextId | undefined> = {
  1: 'workbench.xianshangzhifu',
  2: 'workbench.payByTransfer',
  3: 'workbench.payOnCredit',
  4: 'workbench.hdfk',
};

const CASH_ON_DELIVERY = 4;
const ANY_WAY = 100;
const SETTLED = [2, 3];

/** The one payment that can be made now: the first that is neither made nor being looked at. */
export const dueOf = (payments: Instalment[]) =>
  payments.find(({externalState}) => !SETTLED.includes(Number(externalState)));

/** What the payment page is told of the plan: only an order that is paid on delivery as a whole offers that way. */
export const planMark = (payments: Instalment[]) =>
  payments.length === 1 && Number(payments[0].payWay) === CASH_ON_DELIVERY ? CASH_ON_DELIVERY : ANY_WAY;

/** Without the order's total there is nothing to reckon with. */
export function paidShare({amount, alreadyPay}: Pick<PurchaseOrder, 'amount' | 'alreadyPay'>) {
  if (!amount) return {rest: undefined, percent: 0};
  return {rest: subtractMoney(amount, alreadyPay), percent: (100 * (alreadyPay ?? 0)) / amount};
}

/** The pictures that prove a transfer, which come as a JSON text; none where that can't be read. */
export function vouchersOf({payOrderUrls}: Pick<Instalment, 'payOrderUrls'>): string[] {
  const found = isJSONStr(payOrderUrls);
  return Array.isArray(found) ? found.filter(url => typeof url === 'string' && url !== '') : [];
}
