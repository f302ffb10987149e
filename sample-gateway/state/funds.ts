import {type Call, kept, Refusal} from '../route';

/** What a member can pay with: money on his account, and a credit line. */
type Funds = {balance: number; quota: number; usedQuota: number};

const funds = kept(
  () =>
    new Map<number, Funds>([
      [3001, {balance: 8650.5, quota: 50_000, usedQuota: 12_300}],
      [3003, {balance: 26_800, quota: 100_000, usedQuota: 0}],
    ]),
);

export function fundsOf(call: Call): Funds {
  const memberId = call.member!.memberId;
  if (!funds(call).has(memberId)) funds(call).set(memberId, {balance: 0, quota: 0, usedQuota: 0});
  return funds(call).get(memberId)!;
}

const toCents = (amount: number) => Math.round(amount * 100) / 100;

export function payFromBalance(amount: number, call: Call) {
  const held = fundsOf(call);
  if (held.balance < amount) throw new Refusal(`余额不足，当前可用余额${held.balance.toFixed(2)}元`);
  held.balance = toCents(held.balance - amount);
}

export function payOnCredit(amount: number, call: Call) {
  const held = fundsOf(call);
  if (held.quota - held.usedQuota < amount) throw new Refusal('授信额度不足');
  held.usedQuota = toCents(held.usedQuota + amount);
}
