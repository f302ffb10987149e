import {get, post} from '../endpoint';

export const getMemberCustomerProcessRuleBaseList = get('/member/customer/process/rule/base/list');
export const getMemberCustomerProcessRuleConfigPage = get('/member/customer/process/rule/config/page');
export const getMemberCustomerProcessRuleDepositDetailPage = get(
  '/member/customer/process/rule/deposit/detail/page',
);
export const getMemberCustomerProcessRuleGet = get('/member/customer/process/rule/get');
export const getMemberCustomerProcessRulePage = get('/member/customer/process/rule/page');
export const getMemberCustomerProcessRuleRoleConfigPage = get(
  '/member/customer/process/rule/role/config/page',
);
export const getMemberCustomerProcessRuleRolePage = get('/member/customer/process/rule/role/page');
export const postMemberCustomerProcessRuleAdd = post('/member/customer/process/rule/add');
export const postMemberCustomerProcessRuleConfigPreview = post(
  '/member/customer/process/rule/config/preview',
);
export const postMemberCustomerProcessRuleDelete = post('/member/customer/process/rule/delete');
export const postMemberCustomerProcessRuleUpdate = post('/member/customer/process/rule/update');
export const postMemberCustomerProcessRuleUpdateStatus = post('/member/customer/process/rule/update/status');
