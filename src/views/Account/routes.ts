import type {RealNameRecord} from '@/api/types/member';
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

/** No page of the app opens `Help` or `Network`. */
export const accountRoutes: RouteEntry<AccountParams>[] = [
  {code: 'Help', component: page(() => import('./Help'))},
  {code: 'Userinfo', component: page(() => import('./Userinfo'))},
  {code: 'AccountSettings', component: page(() => import('./AccountSettings'))},
  {code: 'Network', component: page(() => import('./Network'))},
  {code: 'VersionUpdateInfo', component: page(() => import('./VersionUpdateInfo')), needs: ['id']},
  {code: 'AccountSafe', component: page(() => import('./AccountSafe'))},
  {code: 'Verifys', component: page(() => import('./Verifys')), needs: ['type']},
  {code: 'capture', component: page(() => import('./capture')), needs: ['type', 'verify']},
  {code: 'Password', component: page(() => import('./Password'))},
  {code: 'Email', component: page(() => import('./Email'))},
  {code: 'Phone', component: page(() => import('./Phone')), needs: ['type']},
  {code: 'Paycode', component: page(() => import('./Paycode'))},
  {code: 'RealNameLayout', component: page(() => import('./RealNameLayout'))},
  {code: 'RealNameChange', component: page(() => import('./RealNameChange'))},
  {code: 'LogOff', component: page(() => import('./LogOff'))},
  {code: 'LogOffReason', component: page(() => import('./LogOffReason'))},
  {code: 'LogOffConfirm', component: page(() => import('./LogOffConfirm'))},
  {code: 'SuccessLayout', component: page(() => import('./SuccessLayout'))},
  {code: 'LogOffSuccess', component: page(() => import('./LogOffSuccess'))},
  {code: 'LogOffFail', component: page(() => import('./LogOffFail')), needs: ['conditions']},
];
