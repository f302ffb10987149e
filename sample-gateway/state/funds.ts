import type {AssetAccount, AssetTradeRecord} from '../../src/api/types/account';
import {owners} from '../data/owners';
import {shops} from '../data/shops';
import {type In, kept, type MemberCall, Refusal} from '../route';

/** A balance account with the platform, a shop or the owner of a mall. */
export type HeldAccount = AssetAccount & {parentMemberId: number; records: AssetTradeRecord[]};

/** What a member can pay with: the money on his accounts, the platform's first, and a credit line. */
type Funds = {accounts: HeldAccount[]; quota: number; usedQuota: number};

const PLATFORM = 1;
/** Channels that orders are paid by. */
const BALANCE = 4;
const CREDIT = 6;
export const OPERATION = {recharge: 1, withdrawal: 2, payment: 3, refund: 4, rebate: 5};
const STATUS = {applied: 1, reviewed: 2, refused: 3, withdrawn: 4, paying: 6, paid: 9};
const DAY = 86_400_000;

const funds = kept(() => ({nextNo: 60_001, byMember: new Map<number, Funds>()}));

export const toCents = (amount: number) => Math.round(amount * 100) / 100;

const nameOf = (parentMemberId: number) =>
  parentMemberId === PLATFORM
    ? 'Velmora 平台'
    : ([...owners, ...shops].find(({memberId}) => memberId === parentMemberId)?.memberName ?? '');

function openAccount(
  held: Funds,
  {memberId, memberRoleId}: {memberId: number; memberRoleId: number},
  [parentMemberId, accountBalance, lockBalance, accountStatus = 1]: number[],
): HeldAccount {
  const account = {
    id: memberId * 100 + held.accounts.length + 1,
    memberId,
    memberRoleId,
    parentMemberId,
    parentMemberName: nameOf(parentMemberId),
    accountBalance,
    lockBalance,
    accountStatus,
    records: [],
  };
  held.accounts.push(account);
  return account;
}

/** What has happened on the accounts that begin with money: days ago, operation, status, amount. */
const PAST = [
  [2, OPERATION.payment, STATUS.paid, 387, '订单 DD2026030201'],
  [6, OPERATION.recharge, STATUS.paid, 2000, '微信充值'],
  [9, OPERATION.withdrawal, STATUS.applied, 30.2, ''],
  [16, OPERATION.refund, STATUS.paid, 129.9, '退货退款'],
  [33, OPERATION.rebate, STATUS.paid, 18.66, '满额返利'],
  [38, OPERATION.payment, STATUS.paid, 1299, '订单 DD2026012204'],
  [40, OPERATION.withdrawal, STATUS.refused, 500, '开户行信息不完整'],
  [61, OPERATION.recharge, STATUS.paying, 300, ''],
  [70, OPERATION.payment, STATUS.paid, 56.5, ''],
  [96, OPERATION.withdrawal, STATUS.withdrawn, 800, ''],
  [128, OPERATION.recharge, STATUS.paid, 5000, '微信充值'],
] as const;

const FIRST_ACCOUNTS: Record<number, number[][]> = {
  3001: [
    [PLATFORM, 8650.5, 0],
    [3101, 100.1, 30.2],
    [4001, 12_680.5, 300],
    [4002, 560, 0, 2],
    [4010, 0, 0],
    [4013, 1_234_567.89, 0],
    [3151, 92.35, 0],
    [4019, 6.6, 0],
  ],
  3003: [
    [PLATFORM, 26_800, 1200],
    [3151, 3980.4, 0],
    [4001, 75, 75],
  ],
};
const QUOTAS: Record<number, [quota: number, usedQuota: number]> = {
  3001: [50_000, 12_300],
  3003: [100_000, 0],
};

export function fundsOf(call: MemberCall): Funds {
  const {member} = call;
  const {byMember} = funds(call);
  const known = byMember.get(member.memberId);
  if (known) return known;
  const [quota, usedQuota] = QUOTAS[member.memberId] ?? [0, 0];
  const held: Funds = {accounts: [], quota, usedQuota};
  byMember.set(member.memberId, held);
  for (const first of FIRST_ACCOUNTS[member.memberId] ?? [[PLATFORM, 0, 0]]) {
    const account = openAccount(held, member, first);
    if (account.accountBalance < 100) continue;
    // What is to be paid out is locked until then.
    const past = PAST.filter(
      ([, , status, money]) => status !== STATUS.applied || money <= account.lockBalance,
    );
    account.records = past.map(([days, operation, status, tradeMoney, remark]) => ({
      tradeCode: newNo(call),
      tradeTime: Date.now() - days * DAY,
      ...{operation, status, tradeMoney, remark},
    }));
  }
  return held;
}

export const newNo = (place: In) => `ZJ${funds(place).nextNo++}`;

/** The account that orders are paid from. */
export const platformAccount = (call: MemberCall) => fundsOf(call).accounts[0];

/** Whoever buys from a member has an account with him. */
export function accountWith(parentMemberId: number, call: MemberCall): HeldAccount {
  const held = fundsOf(call);
  return (
    held.accounts.find(account => account.parentMemberId === parentMemberId) ??
    openAccount(held, call.member, [parentMemberId, 0, 0])
  );
}

export function accountBy(id: number, call: MemberCall): HeldAccount {
  const account = fundsOf(call).accounts.find(account => account.id === id);
  if (!account) throw new Refusal('资金账户不存在');
  return account;
}

/** Writes down what happens on an account. */
function note(account: HeldAccount, operation: number, status: number, tradeMoney: number, call: In) {
  const record = {tradeCode: newNo(call), tradeTime: Date.now(), operation, status, tradeMoney, remark: ''};
  account.records.unshift(record);
  return record;
}

export const usableBalance = ({accountBalance, lockBalance}: HeldAccount) =>
  toCents(accountBalance - lockBalance);

function checkUsable(account: HeldAccount, amount: number) {
  if (account.accountStatus !== 1) throw new Refusal('资金账户已冻结');
  if (usableBalance(account) < amount)
    throw new Refusal(`余额不足，当前可用余额${usableBalance(account).toFixed(2)}元`);
}

export function checkAmount(money: unknown): number {
  if (!/^\d+(\.\d{1,2})?$/.test(String(money)) || Number(money) <= 0) throw new Refusal('金额格式不正确');
  return Number(money);
}

/** Begins a recharge. What it gives completes it, once the paying service has the money. */
export function recharge(account: HeldAccount, amount: number, call: In) {
  if (account.accountStatus !== 1) throw new Refusal('资金账户已冻结，无法充值');
  const record = note(account, OPERATION.recharge, STATUS.paying, amount, call);
  return () => {
    record.status = STATUS.paid;
    account.accountBalance = toCents(account.accountBalance + amount);
  };
}

/** Money that is to be withdrawn is locked until somebody has looked at the application. */
export function withdraw(account: HeldAccount, amount: number, call: In) {
  checkUsable(account, amount);
  account.lockBalance = toCents(account.lockBalance + amount);
  note(account, OPERATION.withdrawal, STATUS.applied, amount, call);
}

export function payFromBalance(amount: number, call: MemberCall) {
  const account = platformAccount(call);
  checkUsable(account, amount);
  account.accountBalance = toCents(account.accountBalance - amount);
  note(account, OPERATION.payment, STATUS.paid, amount, call);
}

export function payOnCredit(amount: number, call: MemberCall) {
  const held = fundsOf(call);
  if (held.quota - held.usedQuota < amount) throw new Refusal('授信额度不足');
  held.usedQuota = toCents(held.usedQuota + amount);
}

/** Money comes back the way it was paid. What was paid outside of the platform comes back there. */
export function repay(payChannel: number, amount: number, call: MemberCall) {
  if (payChannel === BALANCE) {
    const account = platformAccount(call);
    account.accountBalance = toCents(account.accountBalance + amount);
    note(account, OPERATION.refund, STATUS.paid, amount, call);
  } else if (payChannel === CREDIT) {
    const held = fundsOf(call);
    held.usedQuota = toCents(held.usedQuota - amount);
  }
}
