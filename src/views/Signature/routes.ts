import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type SignatureParams = {
  Promotion: object | undefined;
  Application: object | undefined;
  ApplicationDetail: object | undefined;
  Authentication: object | undefined;
  Certification: object | undefined;
  ManagerAuth: object | undefined;
  PersonApplication: object | undefined;
  PersonApplicationAuth: object | undefined;
  PersonPhoneVerify: object | undefined;
  Authenticationstatus: object | undefined;
  ElectronicContract: object | undefined;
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
  {code: 'ElectronicContract', component: UnbuiltPage},
];
