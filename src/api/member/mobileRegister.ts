import {get, type NoArgument, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {DiallingCode, FormFieldGroup, MemberType, PhoneNumber, RegisterRequest} from '../types/member';

/** The phone number travels encrypted. */
export const postMemberMobileRegisterPswPhoneCheck = post<PhoneNumber>(
  '/member/mobile/register/psw/phone/check',
);
/** Answers 1000 when no account has the number yet. */
export const getMemberMobileRegisterPhoneCheck = get<PhoneNumber>('/member/mobile/register/phone/check');
export const postMemberMobileRegister = post<RegisterRequest>('/member/mobile/register');
/** The phone number travels encrypted. */
export const postMemberMobileRegisterPswSms = post<PhoneNumber>('/member/mobile/register/psw/sms');
/** The phone number travels encrypted. */
export const postMemberMobileRegisterSms = post<PhoneNumber>('/member/mobile/register/sms');
export const postMemberMobileRegisterPswEmail = post<{email: string}>('/member/mobile/register/psw/email');
/** The phone number travels encrypted. */
export const postMemberMobileRegisterPswSmsCheck = post<PhoneNumber & {smsCode: string}>(
  '/member/mobile/register/psw/sms/check',
);
export const postMemberMobileRegisterPswEmailCheck = post<{email: string; smsCode: string}>(
  '/member/mobile/register/psw/email/check',
);
/** The password travels encrypted, the phone number doesn't. */
export const postMemberMobileRegisterResetSms = post<{phone: string; smsCode: string; password: string}>(
  '/member/mobile/register/reset/sms',
);
/** The password travels encrypted. */
export const postMemberMobileRegisterResetEmail = post<{email: string; smsCode: string; password: string}>(
  '/member/mobile/register/reset/email',
);
export const getMemberMobileRegisterType = get<NoArgument, MemberType[]>('/member/mobile/register/type');
export const getMemberMobileRegisterDetail = get<{roleId: Digits}, FormFieldGroup[]>(
  '/member/mobile/register/detail',
);
export const getMemberMobileRegisterCountryList = get<NoArgument, DiallingCode[]>(
  '/member/mobile/register/country/list',
);
export const getMemberMobileRegisterProvince = get('/member/mobile/register/province');
export const getMemberMobileRegisterCity = get('/member/mobile/register/city');
export const getMemberMobileRegisterDistrict = get('/member/mobile/register/district');
export const postMemberMobileRegisterEmailCheck = post('/member/mobile/register/email/check');
