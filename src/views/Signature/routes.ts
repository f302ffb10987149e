import type {Digits} from '@/api/types/common';
import type {SignatureCompany} from '@/api/types/signature';
import {UnbuiltPage} from '@/components/UnbuiltPage';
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
  Certification: Started;
  /** Of an agent: name and ID number are his, the phone is the legal representative's. */
  ManagerAuth: Started & SignatureCompany & {authType: 2; legalRepMobile: string};
  PersonApplication: Started;
  PersonApplicationAuth: PersonInVerification;
  PersonPhoneVerify: PersonInVerification;
  Authenticationstatus: undefined;
  ElectronicContract: ContractParams;
};

export const signatureRoutes: RouteEntry<SignatureParams>[] = [
  {code: 'Promotion', component: UnbuiltPage},
  {code: 'Application', component: UnbuiltPage},
  {code: 'ApplicationDetail', component: UnbuiltPage},
  {code: 'Authentication', component: UnbuiltPage},
  {code: 'Certification', component: UnbuiltPage},
  {code: 'ManagerAuth', component: UnbuiltPage},
  {code: 'PersonApplication', component: UnbuiltPage},
  {code: 'PersonApplicationAuth', component: UnbuiltPage},
  {code: 'PersonPhoneVerify', component: UnbuiltPage},
  {code: 'Authenticationstatus', component: UnbuiltPage},
  {code: 'ElectronicContract', component: page(() => import('./ElectronicContract')), needs: ['path']},
];
