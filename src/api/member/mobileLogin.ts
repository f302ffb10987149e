import {get, post} from '../endpoint';

export const postMemberMobileAuthCodeActive = post('/member/mobile/authCode/active');
export const postMemberMobileLoginRoleSwitch = post('/member/mobile/login/role/switch');
export const postMemberMobileLoginSendsms = post('/member/mobile/login/sendsms');
export const postMemberMobileLoginPhone = post('/member/mobile/login/phone');
export const getMemberMobileLoginReget = get('/member/mobile/login/reget');
export const postMemberMobileLogin = post('/member/mobile/login');
