import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type EAccountParams = {
  EnterpriseAuth: object | undefined;
  ImageAcquisition: object | undefined;
  EnterpBindphone: object | undefined;
  BindbankCard: object | undefined;
  EnterBindbankCard: object | undefined;
  UniversalAuthentication: object | undefined;
  AccountInfo: object | undefined;
  MaterIal: object | undefined;
  Bindphone: object | undefined;
  Unbound: object | undefined;
};

export const eAccountRoutes: RouteEntry<EAccountParams>[] = [
  {code: 'EnterpriseAuth', component: UnbuiltPage},
  {code: 'ImageAcquisition', component: UnbuiltPage},
  {code: 'EnterpBindphone', component: UnbuiltPage},
  {code: 'BindbankCard', component: UnbuiltPage},
  {code: 'EnterBindbankCard', component: UnbuiltPage},
  {code: 'UniversalAuthentication', component: UnbuiltPage},
  {code: 'AccountInfo', component: UnbuiltPage},
  {code: 'MaterIal', component: UnbuiltPage},
  {code: 'Bindphone', component: UnbuiltPage},
  {code: 'Unbound', component: UnbuiltPage},
];
