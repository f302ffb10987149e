import {get, post} from '../endpoint';

export const getMemberAuthTree = get('/member/authTree');
export const getMemberCaptcha = get('/member/captcha');
export const getMemberLoginAuthUrl = get('/member/login/authUrl');
export const getMemberLoginReget = get('/member/login/reget');
export const getMemberManageLoginReget = get('/member/manage/login/reget');
export const postMemberLogin = post('/member/login');
export const postMemberLoginSwitchrole = post('/member/login/switchrole');
export const postMemberLoginInfo = post('/member/loginInfo');
export const postMemberManageLogin = post('/member/manage/login');
