import type {EAccountMemberInfo} from '@/api/types/account';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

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
