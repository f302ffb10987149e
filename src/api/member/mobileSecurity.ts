import {get, type NoArgument, post} from '../endpoint';
import type {PhoneNumber, RealNameRecord, SecurityRecord} from '../types/member';

export const getMemberMobileSecurityGet = get<NoArgument, SecurityRecord>('/member/mobile/security/get');
export const postMemberMobileSecurityPhoneUpdate = post<PhoneNumber & {smsCode: string}>(
  '/member/mobile/security/phone/update',
);
export const postMemberMobileSecurityPhoneSmsTonew = post<PhoneNumber>(
  '/member/mobile/security/phone/sms/tonew',
);
export const postMemberMobileSecurityPhoneSmsCheckNew = post<PhoneNumber & {smsCode: string}>(
  '/member/mobile/security/phone/sms/check/new',
);
export const postMemberMobileSecurityPhoneSms = post<NoArgument>('/member/mobile/security/phone/sms');
export const postMemberMobileSecurityPhoneSmsCheck = post<{smsCode: string}>(
  '/member/mobile/security/phone/sms/check',
);
export const postMemberMobileSecurityPhoneEmail = post<NoArgument>('/member/mobile/security/phone/email');
export const postMemberMobileSecurityPhoneEmailCheck = post<{smsCode: string}>(
  '/member/mobile/security/phone/email/check',
);
/** The pay password travels encrypted. */
export const postMemberMobileSecurityPayUpdate = post<{payPassword: string}>(
  '/member/mobile/security/pay/update',
);
/** The password travels encrypted. */
export const postMemberMobileSecurityPswUpdate = post<{password: string}>(
  '/member/mobile/security/psw/update',
);
export const postMemberMobileSecurityPswSms = post<NoArgument>('/member/mobile/security/psw/sms');
export const postMemberMobileSecurityPswSmsCheck = post<{smsCode: string}>(
  '/member/mobile/security/psw/sms/check',
);
export const postMemberMobileSecurityPswEmail = post<NoArgument>('/member/mobile/security/psw/email');
export const postMemberMobileSecurityPswEmailCheck = post<{smsCode: string}>(
  '/member/mobile/security/psw/email/check',
);
export const postMemberMobileSecurityEmailUpdate = post<{email: string; smsCode: string}>(
  '/member/mobile/security/email/update',
);
export const postMemberMobileSecurityEmailEmailTonew = post<{email: string}>(
  '/member/mobile/security/email/email/tonew',
);
export const postMemberMobileSecurityEmailSms = post<NoArgument>('/member/mobile/security/email/sms');
export const postMemberMobileSecurityEmailSmsCheck = post<{smsCode: string}>(
  '/member/mobile/security/email/sms/check',
);
export const postMemberMobileSecurityEmailEmail = post<NoArgument>('/member/mobile/security/email/email');
export const postMemberMobileSecurityEmailEmailCheck = post<{smsCode: string}>(
  '/member/mobile/security/email/email/check',
);
/** Reads the two sides of an identity card. */
export const postMemberMobileSecurityUploadIdCard = post<{frontUrl: string; backUrl: string}, RealNameRecord>(
  '/member/mobile/security/uploadIdCard',
);
export const postMemberMobileSecuritySaveAuthInfo = post<RealNameRecord>(
  '/member/mobile/security/saveAuthInfo',
);
export const getMemberMobileSecurityGetUserInfo = get<NoArgument, RealNameRecord>(
  '/member/mobile/security/getUserInfo',
);
export const postMemberMobileSecurityPaySms = post<PhoneNumber>('/member/mobile/security/pay/sms');
export const postMemberMobileSecurityPaySmsCheck = post<{smsCode: string}>(
  '/member/mobile/security/pay/sms/check',
);
/** The pay password travels encrypted. */
export const postMemberMobileSecurityPayCheck = post<{payPassword: string}>(
  '/member/mobile/security/pay/check',
);
