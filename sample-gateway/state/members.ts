import {createDecipheriv} from 'node:crypto';
import {AES_KEY} from '../../src/settings';
import {colleague, type Member, members} from '../data/members';
import {type In, kept, Refusal} from '../route';

/** The members with whatever they have changed. */
export const accounts = kept(() => [...members, colleague].map(member => ({...member})));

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

/** A phone number and a mail address belong to one account each. */
export function checkFree({phone, mail}: {phone?: string; mail?: string}, call: In) {
  for (const member of accounts(call)) {
    if (phone && member.phone === phone) throw new Refusal('该手机号码已被注册');
    if (mail && member.mail === mail) throw new Refusal('该邮箱已绑定其他账号');
  }
}

type NewMember = Pick<Member, 'phone' | 'mail' | 'password' | 'company' | 'userType' | 'roles'>;

export function addMember(entered: NewMember, call: In) {
  const number = accounts(call).length;
  accounts(call).push({
    ...entered,
    userId: 9001 + number,
    memberId: 3001 + number,
    memberRoleId: entered.roles[0].roleId,
    account: entered.phone,
    name: entered.company || `用户${entered.phone.slice(-4)}`,
    jobTitle: '',
    orgName: '',
    logo: '',
    channels: [],
    hasPayPassword: false,
  });
}

const PASSWORD = /^(?=.*\d)(?=.*[a-z])[a-z\d]{8,20}$/i;

/** A new password, as the app has hidden it. */
export function readPassword(hidden: string): string {
  const password = decrypt(hidden);
  if (!PASSWORD.test(password)) throw new Refusal('密码应为8至20位字母和数字的组合');
  return password;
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
