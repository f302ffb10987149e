import {kept, type MemberCall, Refusal} from '../route';
import {decrypt} from './members';

const TRIES = 5;

/** By the member. After so many wrong tries only a new password opens the account again. */
const passwords = kept(() => new Map([[3001, {password: '135790', wrongTries: 0}]]));

export function setPayPassword(hidden: string, call: MemberCall) {
  const password = decrypt(hidden);
  if (!/^\d{6}$/.test(password)) throw new Refusal('支付密码应为6位数字');
  if (/^(\d)\1+$/.test(password) || '0123456789876543210'.includes(password))
    throw new Refusal('支付密码过于简单，请重新设置');
  passwords(call).set(call.member.memberId, {password, wrongTries: 0});
  call.member.hasPayPassword = true;
}

export function checkPayPassword(hidden: string | undefined, call: MemberCall) {
  const held = passwords(call).get(call.member.memberId);
  if (!held) throw new Refusal('未设置支付密码');
  if (held.wrongTries < TRIES && decrypt(hidden ?? '') === held.password) {
    held.wrongTries = 0;
    return;
  }
  held.wrongTries++;
  const left = TRIES - held.wrongTries;
  throw new Refusal(left > 0 ? `支付密码错误，还可以输入${left}次` : '支付密码已锁定，请重新设置支付密码');
}
