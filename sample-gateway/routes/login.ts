import {randomUUID} from 'node:crypto';
import type {Member} from '../data/members';
import {get, type In, kept, memberGet, memberPost, post, Refusal} from '../route';
import {sendCode, useCode} from '../state/codes';
import {accounts, checkPhone, decrypt, findByPhone, logins} from '../state/members';

const countries = [
  {name: '中国大陆', code: '+86', phoneLength: 11},
  {name: '中国香港', code: '+852', phoneLength: 8},
  {name: '中国澳门', code: '+853', phoneLength: 8},
  {name: '中国台湾', code: '+886', phoneLength: 9},
  {name: '韩国', code: '+82', phoneLength: 11},
  {name: '新加坡', code: '+65', phoneLength: 8},
  {name: '美国', code: '+1', phoneLength: 10},
];

/** Codes that the desktop login page is showing. */
export const desktopCodes = kept(() => new Set(['desktop-0001']));

/** The phones that push messages go to, by user. */
export const pushDevices = kept(() => new Map<number, string | undefined>());

const PUSH_DEVICE = {
  memberId: 'number',
  roleId: 'number',
  userId: 'number',
  registrationId: 'text?',
} as const;

export const loginRoutes = [
  post('/member/mobile/login', {account: 'text', password: 'text', shopType: 'number?'}, (fields, call) => {
    const member = accounts(call).find(({account, phone}) => [account, phone].includes(fields.account));
    if (!member || member.password !== decrypt(fields.password)) throw new Refusal('账号或密码错误');
    return logIn(member, call);
  }),
  post('/member/mobile/login/sendsms', {countryCode: 'text', phone: 'text'}, ({phone}, call) => {
    checkPhone(phone);
    findByPhone(phone, call);
    sendCode(phone, call);
  }),
  post(
    '/member/mobile/login/phone',
    {countryCode: 'text', phone: 'text', smsCode: 'text', shopType: 'number?'},
    ({phone, smsCode}, call) => {
      useCode(phone, smsCode, call);
      return logIn(findByPhone(phone, call), call);
    },
  ),
  memberPost(
    '/member/mobile/login/role/switch',
    {roleId: 'number', shopType: 'number?'},
    ({roleId}, call) => {
      const {member, token} = call;
      if (!member.roles.some(role => role.roleId === roleId)) throw new Refusal('您没有该角色');
      member.memberRoleId = roleId;
      logins(call).delete(token);
      return logIn(member, call);
    },
  ),
  memberGet('/member/mobile/login/reget', {}, (_, {member, token}) => userRecord(member, token)),
  get('/member/mobile/register/country/list', {}, () => countries),
  memberPost('/member/mobile/authCode/active', {authCode: 'text'}, ({authCode}, call) => {
    if (!desktopCodes(call).delete(authCode)) throw new Refusal('二维码已失效，请刷新后重新扫描');
  }),
  memberPost('/support/mobile/push/device/add', PUSH_DEVICE, ({registrationId}, call) => {
    pushDevices(call).set(call.member.userId, registrationId);
  }),
  memberPost('/support/mobile/push/device/delete', PUSH_DEVICE, (_, call) => {
    pushDevices(call).delete(call.member.userId);
  }),
];

export function logIn(member: Member, call: In) {
  if (member.isLocked) throw new Refusal('账号已被锁定，请联系客服 400-800-1234');
  const token = randomUUID();
  logins(call).set(token, member);
  return userRecord(member, token);
}

/** What a login answers, and what the app then keeps as its user. */
function userRecord({password, isLocked, hasPayPassword, channels, ...member}: Member, token: string) {
  return {...member, token, countryCode: '+86', memberType: member.userType};
}
