import {kept, memberGet, memberPost, post, Refusal} from '../route';
import {sendCode, useCode as spendCode} from '../state/codes';
import {companyOf} from '../state/members';
import {applicationBy, applicationOf, apply, FACE_PAGE, pass} from '../state/signatures';

/** Contracts that are being signed, by their signature record: how often somebody has asked for the outcome. */
const signings = kept(() => new Map<number, {url: string; questions: number}>());

const FIRST_RECORD = 9601;
/** The signature service needs this many questions. */
const SIGNED_AT = 2;
const UNDER_WAY = 2;
const SIGNED = 4;

const VERIFIED_BY = {remittance: 1, agreement: 2, phone: 3, face: 4};

const STARTED = {signatureAuthLogId: 'id'} as const;
const COMPANY = {
  ...STARTED,
  authType: 'number',
  orgName: 'text',
  orgCode: 'text',
  legalRepName: 'text',
  legalRepIdNo: 'text',
  legalRepMobile: 'text',
} as const;

export const signatureRoutes = [
  memberGet('/order/signature/auth/auth/state', {}, (_, call) => ({
    state: applicationOf(call)?.state ?? 0,
  })),
  memberGet('/order/mobile/signature/auth/state', {}, (_, call) => ({
    state: applicationOf(call)?.state ?? 1,
  })),
  memberGet('/order/mobile/signature/auth/get', {}, (_, call) => applicationOf(call)),
  memberPost('/order/mobile/signature/auth/apply', {}, (_, call) => apply(call)),
  memberPost(
    '/order/mobile/signature/auth/legal/rep/auth',
    COMPANY,
    ({signatureAuthLogId, legalRepMobile: _, ...company}, call) => {
      Object.assign(applicationBy(signatureAuthLogId, call), company, {step: 1});
    },
  ),
  memberPost(
    '/order/mobile/signature/auth/agent/auth',
    COMPANY,
    ({signatureAuthLogId, legalRepMobile, ...company}, call) => {
      Object.assign(applicationBy(signatureAuthLogId, call), company, {
        ...{step: 2, verifyType: VERIFIED_BY.agreement},
      });
      call.world.log(`授权书签署短信 → ${legalRepMobile}`);
    },
  ),
  memberPost(
    '/order/mobile/signature/auth/personal/auth',
    {...STARTED, transactorName: 'text', transactorIdNumber: 'text', transactorMobile: 'text'},
    ({signatureAuthLogId, transactorName, transactorIdNumber}, call) => {
      Object.assign(applicationBy(signatureAuthLogId, call), {
        ...{authType: 3, step: 1, legalRepName: transactorName, legalRepIdNo: transactorIdNumber},
      });
    },
  ),
  memberPost('/order/mobile/signature/auth/face/verify', STARTED, ({signatureAuthLogId}) => ({
    authUrl: `${FACE_PAGE}?no=${signatureAuthLogId}`,
  })),
  // What the page that sees the face tells the signature service.
  post('/order/sample/face', {no: 'id'}, ({no}, call) => {
    pass(applicationBy(no, call), VERIFIED_BY.face);
  }),
  memberPost(
    '/order/mobile/signature/auth/payment/verify',
    {...STARTED, bankName: 'text', cardNo: 'text'},
    ({signatureAuthLogId, cardNo}, call) => {
      const remitted = (Math.ceil(Math.random() * 99) / 100).toFixed(2);
      Object.assign(applicationBy(signatureAuthLogId, call), {remitted, step: 2});
      call.world.log(`打款 ${remitted} 元 → ${cardNo}`);
    },
  ),
  memberPost(
    '/order/mobile/signature/auth/payment/verify/amount',
    {...STARTED, amount: 'text'},
    ({signatureAuthLogId, amount}, call) => {
      const application = applicationBy(signatureAuthLogId, call);
      if (Number(amount) !== Number(application.remitted)) throw new Refusal('打款金额不正确');
      pass(application, VERIFIED_BY.remittance);
    },
  ),
  memberPost(
    '/order/mobile/signature/auth/mobile/verify',
    {...STARTED, mobileNo: 'text'},
    ({mobileNo}, call) => sendCode(mobileNo, call),
  ),
  memberPost(
    '/order/mobile/signature/auth/mobile/verify/code',
    {...STARTED, authcode: 'text'},
    ({signatureAuthLogId, authcode}, call) => {
      spendCode(call.member.phone, authcode, call);
      pass(applicationBy(signatureAuthLogId, call), VERIFIED_BY.phone);
    },
  ),
  memberGet('/member/mobile/business/user/detail/get', {}, (_, {member}) => ({
    userName: member.name,
    idCardNo: companyOf(member).legalPersonIdentityCard,
    phone: member.phone,
  })),

  memberPost(
    '/order/mobile/contract/sign/settlement/one/step/sign',
    {contractTemplateId: 'id', contractName: 'text?', contractUrl: 'text'},
    ({contractUrl}, call) => {
      const signatureLogId = FIRST_RECORD + signings(call).size;
      signings(call).set(signatureLogId, {url: contractUrl, questions: 0});
      return {signatureLogId};
    },
  ),
  memberGet(
    '/order/mobile/contract/sign/order/settle/sign/detail',
    {signatureLogId: 'id'},
    ({signatureLogId}, call) => {
      const signing = signings(call).get(signatureLogId);
      if (!signing) throw new Refusal('签署记录不存在');
      signing.questions++;
      return {state: signing.questions < SIGNED_AT ? UNDER_WAY : SIGNED, contractUrl: signing.url};
    },
  ),
  memberPost('/order/mobile/contract/sign/procurement/sign', {signatureLogId: 'id'}, () => undefined),
];
