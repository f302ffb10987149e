import {type MemberCall, memberGet, memberPost, Refusal} from '../route';
import {checkCode, sendCode, useCode} from '../state/codes';
import {fundsOf} from '../state/funds';
import {checkFree, checkPhone, readPassword} from '../state/members';
import {ordersOf} from '../state/orders';
import {checkPayPassword, setPayPassword} from '../state/payPasswords';
import {checkProof, endProof, prove} from '../state/proofs';
import {realNames} from '../state/realNames';

const SECURITY = '/member/mobile/security';
const CODE = {smsCode: 'text'} as const;
const PHONE = {countryCode: 'text', phone: 'text'} as const;

const phoneOf = ({member}: MemberCall) => member.phone;
function mailOf({member}: MemberCall) {
  if (!member.mail) throw new Refusal('尚未绑定邮箱');
  return member.mail;
}

/** A member proves who he is by a code that goes to his phone or mail address. */
const proofRoutes = (['psw', 'email', 'phone'] as const).flatMap(change =>
  (
    [
      ['sms', phoneOf],
      ['email', mailOf],
    ] as const
  ).flatMap(([way, receiverOf]) => [
    memberPost(`${SECURITY}/${change}/${way}`, {}, (_, call) => sendCode(receiverOf(call), call)),
    memberPost(`${SECURITY}/${change}/${way}/check`, CODE, ({smsCode}, call) => {
      useCode(receiverOf(call), smsCode, call);
      prove([change], call);
    }),
  ]),
);

function checkNewPhone(phone: string, call: MemberCall) {
  checkProof('phone', call);
  checkPhone(phone);
  checkFree({phone}, call);
}

/** What stands in the way of closing the account. */
function openMatters(call: MemberCall) {
  const orders = ordersOf(call).filter(({stage}) => stage !== 'done' && stage !== 'cancelled');
  const {accounts, usedQuota} = fundsOf(call);
  const balance = accounts.reduce((sum, {accountBalance}) => sum + accountBalance, 0);
  return [
    orders.length > 0 && {title: '账号内无未完成状态订单', text: `还有${orders.length}笔订单未完成`},
    balance > 0 && {title: '账号余额为0', text: `当前余额${balance.toFixed(2)}元`},
    usedQuota > 0 && {title: '无未还款的授信记录', text: `待还款${usedQuota.toFixed(2)}元`},
  ].filter(matter => !!matter);
}

/** Changes of what an account is opened and paid with, and its end. */
export const securityRoutes = [
  memberGet(`${SECURITY}/get`, {}, (_, {member, ...call}) => {
    const isAuth = realNames(call).has(member.memberId);
    const set = [member.mail, member.hasPayPassword, isAuth].filter(Boolean).length;
    return {
      rate: 40 + 20 * set,
      isAuth,
      email: member.mail,
      phone: `+86 ${member.phone}`,
      hasPayPassword: member.hasPayPassword ? 1 : 0,
    };
  }),
  ...proofRoutes,
  memberPost(`${SECURITY}/pay/check`, {payPassword: 'text'}, ({payPassword}, call) => {
    checkPayPassword(payPassword, call);
    prove(['psw', 'email', 'phone'], call);
  }),
  memberPost(`${SECURITY}/psw/update`, {password: 'text'}, ({password}, call) => {
    checkProof('psw', call);
    call.member.password = readPassword(password);
    endProof(call);
  }),
  memberPost(`${SECURITY}/email/email/tonew`, {email: 'text'}, ({email}, call) => {
    checkProof('email', call);
    if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal('邮箱格式不正确');
    checkFree({mail: email}, call);
    sendCode(email, call);
  }),
  memberPost(`${SECURITY}/email/update`, {...CODE, email: 'text'}, ({email, smsCode}, call) => {
    checkProof('email', call);
    useCode(email, smsCode, call);
    call.member.mail = email;
    endProof(call);
  }),
  memberPost(`${SECURITY}/phone/sms/tonew`, PHONE, ({phone}, call) => {
    checkNewPhone(phone, call);
    sendCode(phone, call);
  }),
  memberPost(`${SECURITY}/phone/sms/check/new`, {...PHONE, ...CODE}, ({phone, smsCode}, call) => {
    checkNewPhone(phone, call);
    checkCode(phone, smsCode, call);
  }),
  memberPost(`${SECURITY}/phone/update`, {...PHONE, ...CODE}, ({phone, smsCode}, call) => {
    checkNewPhone(phone, call);
    useCode(phone, smsCode, call);
    call.member.phone = phone;
    endProof(call);
  }),
  memberPost(`${SECURITY}/pay/sms`, PHONE, ({phone}, call) => {
    if (phone !== call.member.phone) throw new Refusal('请使用账号绑定的手机号码');
    sendCode(phone, call);
  }),
  memberPost(`${SECURITY}/pay/sms/check`, CODE, ({smsCode}, call) => {
    useCode(call.member.phone, smsCode, call);
    prove(['pay'], call);
  }),
  memberPost(`${SECURITY}/pay/update`, {payPassword: 'text'}, ({payPassword}, call) => {
    // The first one may be set on the way to a payment.
    if (call.member.hasPayPassword) checkProof('pay', call);
    setPayPassword(payPassword, call);
    endProof(call);
  }),

  memberGet(`${SECURITY}/getUserInfo`, {}, (_, call) => realNames(call).get(call.member.memberId)),
  memberPost(`${SECURITY}/uploadIdCard`, {frontUrl: 'text', backUrl: 'text'}, (_, {member}) => ({
    name: member.name,
    cardNo: '330106199205122846',
    validUntil: '2036-05-12',
  })),
  memberPost(
    `${SECURITY}/saveAuthInfo`,
    {name: 'text', cardNo: 'text', frontUrl: 'text', backUrl: 'text'},
    (record, call) => void realNames(call).set(call.member.memberId, record),
  ),

  memberPost(`${SECURITY}/logoff/sms`, {}, (_, call) => sendCode(call.member.phone, call)),
  memberPost(`${SECURITY}/logoff`, {...CODE, reason: 'text?'}, ({smsCode}, call) => {
    checkCode(call.member.phone, smsCode, call);
    const matters = openMatters(call);
    if (matters.length) throw new Refusal('账号不满足注销条件', 1001, matters);
    useCode(call.member.phone, smsCode, call);
  }),
];
