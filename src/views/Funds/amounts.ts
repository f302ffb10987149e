import type {AssetAccount, EAccount} from '@/api/types/account';
import {type Money, priceFormat, roundMoney, subtractMoney, writeMoney} from '@/services/money';
import type {TextId} from '@/services/text';

/** An amount as the pages of the accounts show it, without a sign of its currency. */
export const amountText = (amount: Money) => String(priceFormat(roundMoney(amount)) || '0.00');

/** What can be spent or withdrawn. An e-account says so itself. */
export const usableOf = (account: Partial<AssetAccount & EAccount>, isEAccount = false): number =>
  isEAccount
    ? roundMoney(account.usableBalance)
    : roundMoney(subtractMoney(account.accountBalance, account.lockBalance));

const AMOUNT = /^(0|[1-9]\d*)(\.\d{1,2})?$/;

/** A Chinese keyboard types a full stop of its own. */
export const typedAmount = (text: string) => text.trim().replace(/。/g, '.');

/** While somebody types: "12." may still become an amount, "1.2.3" can't. */
export const mayBecomeAmount = (text: string) => !Number.isNaN(Number(text));

/** What a field shows once it is left. What is no amount stays, to be corrected. */
export const settledAmount = (text: string) => (text === '' || AMOUNT.test(text) ? writeMoney(text) : text);

/** What is wrong with an amount to recharge, if anything. */
export function rechargeFault(text: string): TextId | undefined {
  if (text === '') return 'pay.balance.ple';
  if (!AMOUNT.test(text)) return 'pay.balance.correctPle';
  return Number(text) === 0 ? 'pay.balance.min' : undefined;
}
