import {get, post} from '../endpoint';

export const getMemberProcessRuleBaseList = get('/member/process/rule/base/list');
export const getMemberProcessRuleConfigPage = get('/member/process/rule/config/page');
export const getMemberProcessRuleDepositDetailPage = get('/member/process/rule/deposit/detail/page');
export const getMemberProcessRuleGet = get('/member/process/rule/get');
export const getMemberProcessRulePage = get('/member/process/rule/page');
export const getMemberProcessRuleRoleConfigPage = get('/member/process/rule/role/config/page');
export const getMemberProcessRuleRolePage = get('/member/process/rule/role/page');
export const postMemberProcessRuleAdd = post('/member/process/rule/add');
export const postMemberProcessRuleConfigPreview = post('/member/process/rule/config/preview');
export const postMemberProcessRuleDelete = post('/member/process/rule/delete');
export const postMemberProcessRuleUpdate = post('/member/process/rule/update');
export const postMemberProcessRuleUpdateStatus = post('/member/process/rule/update/status');
