import {get, type NoArgument, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {LoginResult, PhoneNumber} from '../types/member';

/** Confirms the desktop login whose code was scanned. */
export const postMemberMobileAuthCodeActive = post<{authCode: string}>('/member/mobile/authCode/active');
export const postMemberMobileLoginRoleSwitch = post<{roleId: number; shopType?: Digits}, LoginResult>(
  '/member/mobile/login/role/switch',
);
export const postMemberMobileLoginSendsms = post<PhoneNumber>('/member/mobile/login/sendsms');
export const postMemberMobileLoginPhone = post<
  PhoneNumber & {smsCode: string; shopType?: Digits},
  LoginResult
>('/member/mobile/login/phone');
export const getMemberMobileLoginReget = get<NoArgument, LoginResult>('/member/mobile/login/reget');
/** The password travels encrypted. */
export const postMemberMobileLogin = post<
  {account: string; password: string; shopType?: Digits},
  LoginResult
>('/member/mobile/login');
