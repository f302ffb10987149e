import type {BankAccount} from '../../src/api/types/account';
import {NO_TRANSFERS} from '../data/orderTerms';
import {shops} from '../data/shops';
import {kept} from '../route';

/** The bank account that each member's money goes to. */
export const bankAccounts = kept(() => {
  const held = new Map<number, BankAccount>();
  const add = (id: number, name: string, city: string) =>
    held.set(id, {
      ...{id, name, bankAccount: `6222 0210 0118 ${id} 668`},
      bankDeposit: `中国工商银行${city}分行营业部`,
    });
  for (const {memberId, memberName} of shops)
    if (!NO_TRANSFERS.includes(memberId)) add(memberId, memberName, memberName.slice(0, 2));
  add(3001, '杭州云栖商贸有限公司', '杭州');
  add(3003, '苏州禾木商行', '苏州');
  return held;
});
