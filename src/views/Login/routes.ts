import type {LoginResult} from '@/api/types/member';
import type {Redirect} from '@/services/navigation';
import {page, type RouteEntry} from '@/services/route';

export type LoginParams = {
  /** `redirect`: the page to open after the login, unless it lies beneath. */
  Login: {redirect?: Redirect} | undefined;
  /** Asks for the code that a password recovery has sent. */
  CountryCode: {type: 'phone'; phone: string; countryCode: string} | {type: 'mail'; email: string};
  Role: {roles: LoginResult['roles']; redirect?: Redirect};
  Passwordrecovery: {type: 'phone' | 'mail'};
  /** The phone number is encrypted. */
  Editpassword: {phone: string; smsCode: string} | {email: string; smsCode: string};
  /** `code`: what the QR code of the desktop's login page holds. */
  ScanLoginConfirm: {code: string};
  InvitationCode: undefined;
};

/** No page of the app opens `InvitationCode`. */
export const loginRoutes: RouteEntry<LoginParams>[] = [
  {code: 'Login', component: page(() => import('./Login'))},
  {code: 'CountryCode', component: page(() => import('./Recovery/CountryCode')), needs: ['type']},
  {code: 'Role', component: page(() => import('./Role')), needs: ['roles']},
  {code: 'Passwordrecovery', component: page(() => import('./Recovery/Passwordrecovery')), needs: ['type']},
  {code: 'Editpassword', component: page(() => import('./Recovery/Editpassword')), needs: ['smsCode']},
  {code: 'ScanLoginConfirm', component: page(() => import('./ScanLoginConfirm')), needs: ['code']},
  {code: 'InvitationCode', component: page(() => import('./InvitationCode'))},
];
