import {UnbuiltPage} from '@/components/UnbuiltPage';
import {page, type RouteEntry} from '@/services/route';

export type AccountParams = {
  Help: undefined;
  Userinfo: undefined;
  AccountSettings: undefined;
  Network: undefined;
  VersionUpdateInfo: {id: number};
  AccountSafe: object | undefined;
  Verifys: object | undefined;
  capture: object | undefined;
  Password: object | undefined;
  Email: object | undefined;
  Phone: object | undefined;
  Paycode: object | undefined;
  RealNameLayout: object | undefined;
  RealNameChange: object | undefined;
  LogOff: object | undefined;
  LogOffReason: object | undefined;
  LogOffConfirm: object | undefined;
  SuccessLayout: object | undefined;
  LogOffSuccess: object | undefined;
  LogOffFail: object | undefined;
};

export const accountRoutes: RouteEntry<AccountParams>[] = [
  {code: 'Help', component: page(() => import('./Help'))},
  {code: 'Userinfo', component: page(() => import('./Userinfo'))},
  {code: 'AccountSettings', component: page(() => import('./AccountSettings'))},
  {code: 'Network', component: page(() => import('./Network'))},
  {code: 'VersionUpdateInfo', component: page(() => import('./VersionUpdateInfo'))},
  {code: 'AccountSafe', component: UnbuiltPage},
  {code: 'Verifys', component: UnbuiltPage},
  {code: 'capture', component: UnbuiltPage},
  {code: 'Password', component: UnbuiltPage},
  {code: 'Email', component: UnbuiltPage},
  {code: 'Phone', component: UnbuiltPage},
  {code: 'Paycode', component: UnbuiltPage},
  {code: 'RealNameLayout', component: UnbuiltPage},
  {code: 'RealNameChange', component: UnbuiltPage},
  {code: 'LogOff', component: UnbuiltPage},
  {code: 'LogOffReason', component: UnbuiltPage},
  {code: 'LogOffConfirm', component: UnbuiltPage},
  {code: 'SuccessLayout', component: UnbuiltPage},
  {code: 'LogOffSuccess', component: UnbuiltPage},
  {code: 'LogOffFail', component: UnbuiltPage},
];
