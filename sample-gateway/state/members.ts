import {createDecipheriv} from 'node:crypto';
import {AES_KEY} from '../../src/settings';
import {type Member, members} from '../data/members';
import {type In, kept, Refusal} from '../route';

/** The members with whatever they have changed. */
export const accounts = kept(() => members.map(member => ({...member})));

/** Login token to the member who holds it. */
export const logins = kept(() => new Map<string, Member>());

export function findByPhone(phone: string, call: In): Member {
  const member = accounts(call).find(member => member.phone === phone);
  if (!member) throw new Refusal('该手机号码尚未注册');
  return member;
}

export function findByMail(mail: string, call: In): Member {
  const member = accounts(call).find(member => member.mail === mail);
  if (!member) throw new Refusal('该邮箱尚未绑定账号');
  return member;
}

export function checkPhone(phone: string) {
  if (!/^\d{8,11}$/.test(phone)) throw new Refusal('手机号码格式不正确');
}

/** Reads a text that the app has hidden under the common key. */
export function decrypt(hidden: string): string {
  try {
    const decipher = createDecipheriv('aes-128-ecb', AES_KEY, null);
    return decipher.update(hidden, 'base64', 'utf8') + decipher.final('utf8');
  } catch {
    throw new Refusal('密文无法解密，请检查密钥');
  }
}

/** What is on record of a member's company. */
export const companyOf = ({memberId, company, name, phone}: Member) => ({
  name: company,
  legalPersonName: name,
  legalPersonPhone: phone,
  legalPersonIdentityCard: `33010219900307${memberId}`,
  unifiedCreditCode: `91330100MA27${memberId}X1`,
});
