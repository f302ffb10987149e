import {get, post} from '../endpoint';

export const getMemberRegisterPhoneCheck = get('/member/register/phone/check');
export const postMemberRegister = post('/member/register');
export const postMemberRegisterEmailCheck = post('/member/register/email/check');
export const postMemberRegisterPswEmail = post('/member/register/psw/email');
export const postMemberRegisterPswSms = post('/member/register/psw/sms');
export const postMemberRegisterResetEmail = post('/member/register/reset/email');
export const postMemberRegisterResetSms = post('/member/register/reset/sms');
export const postMemberRegisterSms = post('/member/register/sms');
