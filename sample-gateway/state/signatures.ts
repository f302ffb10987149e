import type {SignatureApplication} from '../../src/api/types/signature';
import {type In, kept, type MemberCall, Refusal} from '../route';
import {accounts, companyOf} from './members';

export const STATE = {underWay: 2, refused: 3, passed: 4};
const LAST_STEP = 3;
/** Where the applicant shows his face. */
export const FACE_PAGE = '/pages/face';

/** An application for an electronic signature. */
type HeldApplication = SignatureApplication & {
  id: number;
  memberId: number;
  /** What is remitted to the company's account, once somebody has asked for it. */
  remitted?: string;
};

const FIRST_ID = 9501;
const FIRST_CERTIFIED = 3003;

const applications = kept<HeldApplication[]>(() => []);

const blank = (memberId: number, id: number): HeldApplication => ({
  ...{id, memberId, state: STATE.underWay, authType: 0, verifyType: 0, step: 0},
  ...{orgName: '', orgCode: '', legalRepName: '', legalRepIdNo: ''},
});

function all(place: In): HeldApplication[] {
  const held = applications(place);
  if (!held.length) {
    const {name, unifiedCreditCode, legalPersonName, legalPersonIdentityCard} = companyOf(
      accounts(place).find(({memberId}) => memberId === FIRST_CERTIFIED)!,
    );
    held.push({
      ...blank(FIRST_CERTIFIED, FIRST_ID),
      ...{state: STATE.passed, authType: 1, verifyType: 1, step: LAST_STEP},
      ...{orgName: name, orgCode: unifiedCreditCode},
      ...{legalRepName: legalPersonName, legalRepIdNo: legalPersonIdentityCard},
    });
  }
  return held;
}

/** The member's newest application. */
export const applicationOf = (call: MemberCall) =>
  all(call).findLast(({memberId}) => memberId === call.member.memberId);

export function apply(call: MemberCall) {
  const id = FIRST_ID + all(call).length;
  all(call).push(blank(call.member.memberId, id));
  return {signatureAuthLogId: id};
}

export function applicationBy(id: number, place: In): HeldApplication {
  const application = all(place).find(application => application.id === id);
  if (!application) throw new Refusal('认证申请不存在');
  return application;
}

/** Something has proved that the applicant speaks for the company, or is who he says. */
export const pass = (application: HeldApplication, verifyType: number) =>
  Object.assign(application, {state: STATE.passed, step: LAST_STEP, verifyType});
