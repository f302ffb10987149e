import type {Digits} from '@/api/types/common';
import type {SignatureCompany} from '@/api/types/signature';
import {page, type RouteEntry} from '@/services/route';

/** An application that the gateway has opened. */
type Started = {signatureAuthLogId: number};

type PersonInVerification = Started & {Mobile: string};

type ContractParams = {
  /** Address of the document. */
  path: string;
  contractName?: string;
  /** The id of the contract's signature record, in spite of its name. */
  contractTemplateId?: number;
  /** The order that a signature confirms. */
  orderId?: Digits;
  /** Without it the contract is only shown. */
  mode?: 'edit' | 'sign';
};

export type SignatureParams = {
  Promotion: undefined;
  /** The member that applies, and his role. */
  Application: Started & {memberId: number; roleId: number};
  ApplicationDetail: undefined;
  Authentication: Started;
  /** `hasRemitted`: the money is on its way, only its amount is missing. */
  Certification: Started & {hasRemitted?: boolean};
  /** Of an agent: name and ID number are his, the phone is the legal representative's. */
  ManagerAuth: Started & SignatureCompany & {authType: 2; legalRepMobile: string};
  PersonApplication: Started;
  PersonApplicationAuth: PersonInVerification;
  PersonPhoneVerify: PersonInVerification;
  Authenticationstatus: undefined;
  ElectronicContract: ContractParams;
};

export const signatureRoutes: RouteEntry<SignatureParams>[] = [
  {code: 'Promotion', component: page(() => import('./Promotion'))},
  {code: 'Application', component: page(() => import('./Application')), needs: ['memberId', 'roleId']},
  {code: 'ApplicationDetail', component: page(() => import('./ApplicationDetail'))},
  {code: 'Authentication', component: page(() => import('./MethodPage')), needs: ['signatureAuthLogId']},
  {code: 'Certification', component: page(() => import('./Certification')), needs: ['signatureAuthLogId']},
  {code: 'ManagerAuth', component: page(() => import('./ManagerAuth')), needs: ['signatureAuthLogId']},
  {
    code: 'PersonApplication',
    component: page(() => import('./PersonApplication')),
    needs: ['signatureAuthLogId'],
  },
  {
    code: 'PersonApplicationAuth',
    component: page(() => import('./MethodPage')),
    needs: ['signatureAuthLogId'],
  },
  {
    code: 'PersonPhoneVerify',
    component: page(() => import('./PersonPhoneVerify')),
    needs: ['signatureAuthLogId'],
  },
  {code: 'Authenticationstatus', component: page(() => import('./Authenticationstatus'))},
  {code: 'ElectronicContract', component: page(() => import('./ElectronicContract')), needs: ['path']},
];
