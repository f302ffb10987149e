import type {RealNameRecord} from '@/api/types/member';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import {page, type RouteEntry} from '@/services/route';

/** What the user is about to change. */
export type SecurityChange = 'password' | 'email' | 'phone';

export type AccountParams = {
  Help: undefined;
  Userinfo: undefined;
  AccountSettings: undefined;
  Network: undefined;
  VersionUpdateInfo: {id: number};
  AccountSafe: undefined;
  Verifys: {type: SecurityChange};
  /** The way by which the user proves who he is, and the text that shows it. */
  capture: {type: SecurityChange; verify: {name: 'phone' | 'email' | 'paycode'; value: string}};
  Password: undefined;
  Email: undefined;
  /** "phone" takes a new number, "paycode" checks the present one before a new pay password. */
  Phone: {type: 'phone' | 'paycode'};
  Paycode: undefined;
  RealNameLayout: undefined;
  /** `preview`: the user has been authenticated before, with this record. */
  RealNameChange: {data?: RealNameRecord; preview?: boolean} | undefined;
  LogOff: undefined;
  LogOffReason: undefined;
  LogOffConfirm: {reason: string};
  SuccessLayout: undefined;
  LogOffSuccess: undefined;
  /** The conditions that the account doesn't meet. */
  LogOffFail: {conditions: {title: string; text: string}[]};
};

export const accountRoutes: RouteEntry<AccountParams>[] = [
  {code: 'Help', component: page(() => import('./Help'))},
  {code: 'Userinfo', component: page(() => import('./Userinfo'))},
  {code: 'AccountSettings', component: page(() => import('./AccountSettings'))},
  {code: 'Network', component: page(() => import('./Network'))},
  {code: 'VersionUpdateInfo', component: page(() => import('./VersionUpdateInfo')), needs: ['id']},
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
