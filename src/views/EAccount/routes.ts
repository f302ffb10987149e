import type {EAccountMemberInfo} from '@/api/types/account';
import {page, type RouteEntry} from '@/services/route';

export type EAccountParams = {
  EnterpriseAuth: undefined;
  ImageAcquisition: undefined;
  EnterpBindphone: undefined;
  BindbankCard: Pick<EAccountMemberInfo, 'name' | 'cardType' | 'cardNo' | 'phone'>;
  EnterBindbankCard: undefined;
  /** A phone number on record can't be changed here. */
  UniversalAuthentication: {phone?: string} | undefined;
  AccountInfo: undefined;
  MaterIal: undefined;
  Bindphone: undefined;
  /** What is bound, to be released. */
  Unbound: {type: 'phone' | 'bankCard'; phone?: string; bankNo?: string};
};

/** No page of the app opens `MaterIal`. */
export const eAccountRoutes: RouteEntry<EAccountParams>[] = [
  {code: 'EnterpriseAuth', component: page(() => import('./EnterpriseAuth'))},
  {code: 'ImageAcquisition', component: page(() => import('./ImageAcquisition'))},
  {code: 'EnterpBindphone', component: page(() => import('./EnterpBindphone'))},
  {code: 'BindbankCard', component: page(() => import('./BindbankCard'))},
  {code: 'EnterBindbankCard', component: page(() => import('./EnterBindbankCard'))},
  {code: 'UniversalAuthentication', component: page(() => import('./UniversalAuthentication'))},
  {code: 'AccountInfo', component: page(() => import('./AccountInfo'))},
  {code: 'MaterIal', component: page(() => import('./Bindphone'))},
  {code: 'Bindphone', component: page(() => import('./Bindphone'))},
  {code: 'Unbound', component: page(() => import('./Unbound')), needs: ['type']},
];
