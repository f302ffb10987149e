import type {CompanyInfo, EAccountMemberInfo} from '../../src/api/types/account';
import {type MemberCall, memberGet, memberPost, post, Refusal} from '../route';
import {checkCode, sendCode, useCode as spendCode} from '../state/codes';
import {
  AGREEMENT_PAGE,
  createEAccount,
  DONE,
  eAccountOf,
  findEAccount,
  signAgreement,
} from '../state/eAccounts';
import {checkPhone} from '../state/members';

const BANKS = [
  '中国工商银行',
  '中国农业银行',
  '中国银行',
  '中国建设银行',
  '交通银行',
  '招商银行',
  '浦发银行',
];
const PICTURES = [1, 8, 9];

const info = (call: MemberCall) => eAccountOf(call).info;

/** Steps are done in their order; one that is done again changes nothing of what follows. */
function finish(record: EAccountMemberInfo, step: number) {
  if (record.step < step) throw new Refusal('请先完成上一步');
  if (record.step === step) record.step++;
}

function checkIdCard(cardNo: string) {
  if (!/^\d{17}[\dX]$/i.test(cardNo)) throw new Refusal('证件号格式不正确');
}

export const eAccountRoutes = [
  memberPost('/pay/allInPay/getMemberInfo', {}, (_, call) => {
    const {phone} = call.member;
    return findEAccount(call)?.info ?? {phone, step: 0, isSubmit: 0};
  }),
  memberPost('/pay/allInPay/createMember', {}, (_, call) => createEAccount(call)),

  memberPost(
    '/pay/allInPay/setCompanyInfo',
    {
      ...{companyName: 'text', uniCredit: 'text', name: 'text', phone: 'text', cardNo: 'text'},
      ...{accountNo: 'text', bankName: 'text', branchName: 'text', bankNo: 'text', cardType: 'number'},
    },
    (fields, call) => {
      checkPhone(fields.phone);
      checkIdCard(fields.cardNo);
      if (!/^\w{18}$/.test(fields.uniCredit)) throw new Refusal('统一社会信用代码应为18位');
      const {isAuth: _, ...company} = call.given as CompanyInfo;
      finish(Object.assign(info(call), company), 0);
    },
  ),
  memberPost('/pay/allInPay/idCardCollect', {picType: 'number', uri: 'text'}, ({picType, uri}, call) => {
    if (!PICTURES.includes(picType)) throw new Refusal('图片类型不正确');
    if (!/^https?:/.test(uri)) throw new Refusal('图片尚未上传');
    const record = info(call);
    const others = (record.picUrl ?? []).filter(picture => picture.picType !== picType);
    record.picUrl = [...others, {picType, picture: uri}];
    if (record.picUrl.length === PICTURES.length) finish(record, 1);
  }),
  memberPost(
    '/pay/allInPay/sendVerificationCode',
    {phone: 'text', verificationCodeType: 'number'},
    ({phone, verificationCodeType}, call) => {
      checkPhone(phone);
      sendCode(phone, call, verificationCodeType === 6 ? 5 : 6);
    },
  ),
  memberPost(
    '/pay/allInPay/bindPhone',
    {phone: 'text', verificationCode: 'text'},
    ({phone, verificationCode}, call) => {
      const record = info(call);
      checkCode(phone, verificationCode, call);
      if (record.allInMemberType === 2 && !record.contractNo) throw new Refusal('请先完成电子协议签约');
      spendCode(phone, verificationCode, call);
      record.phone = phone;
      if (record.allInMemberType === 2) finish(record, 2);
    },
  ),
  memberPost(
    '/pay/allInPay/unbindPhone',
    {phone: 'text', verificationCode: 'text'},
    ({phone, verificationCode}, call) => {
      spendCode(phone, verificationCode, call);
      info(call).phone = '';
    },
  ),
  memberPost(
    '/pay/allInPay/bindCompanyAccount',
    {accountNo: 'text', bankName: 'text', branchName: 'text', bankNo: 'text'},
    (fields, call) => finish(Object.assign(info(call), fields), DONE - 1),
  ),
  memberPost(
    '/pay/allInPay/personalCrate',
    {name: 'text', phone: 'text', cardNo: 'text', verificationCode: 'text', cardType: 'number'},
    ({verificationCode, ...person}, call) => {
      checkIdCard(person.cardNo);
      spendCode(person.phone, verificationCode, call);
      Object.assign(info(call), person, {isSubmit: 1});
    },
  ),
  memberPost(
    '/pay/allInPay/applyBindBankCard',
    {name: 'text', phone: 'text', identityType: 'number', identityNo: 'text', cardNo: 'text'},
    ({phone, cardNo}, call) => {
      if (!/^\d{16,19}$/.test(cardNo)) throw new Refusal('银行卡号格式不正确');
      sendCode(phone, call);
    },
  ),
  memberPost(
    '/pay/allInPay/bindBankCard',
    {cardNo: 'text', phone: 'text', verificationCode: 'text'},
    ({cardNo, phone, verificationCode}, call) => {
      spendCode(phone, verificationCode, call);
      Object.assign(info(call), {bankNo: cardNo, bankName: BANKS[0]});
    },
  ),
  memberPost('/pay/allInPay/unbindBankCard', {cardNo: 'text'}, ({cardNo}, call) => {
    if (info(call).bankNo !== cardNo) throw new Refusal('该银行卡未绑定');
    Object.assign(info(call), {bankNo: '', bankName: ''});
  }),
  memberGet('/pay/allInPay/getBankList', {}, () => BANKS.map(name => ({name}))),

  memberPost(
    '/pay/allInPay/signContract',
    {jumpPageType: 'number'},
    (_, call) => `${AGREEMENT_PAGE}?no=${info(call).bizUserId}`,
  ),
  memberPost('/pay/allInPay/signContractQuery', {jumpPageType: 'number'}, (_, call) => {
    const {contractNo} = info(call);
    if (!contractNo) throw new Refusal('尚未签约');
    return `${AGREEMENT_PAGE}?no=${info(call).bizUserId}`;
  }),
  // What the page of the agreement tells the payment provider.
  post('/pay/sample/sign', {no: 'text'}, ({no}, call) => signAgreement(no, call)),
];
