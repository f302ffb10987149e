/*
 * Binds the supplier process rule paths: reads for base rules, configs and roles, then changes
 * through post. The rule's own get, page, add, update and delete sit directly under process/rule,
 * while config, role, base and deposit are branches below it.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierProcessRuleBaseList = get('/member/supplier/process/rule/base/list');
export const getMemberSupplierProcessRuleConfigPage = get('/member/supplier/process/rule/config/page');
export const getMemberSupplierProcessRuleDepositDetailPage = get(
  '/member/supplier/process/rule/deposit/detail/page',
);
export const getMemberSupplierProcessRuleGet = get('/member/supplier/process/rule/get');
export const getMemberSupplierProcessRulePage = get('/member/supplier/process/rule/page');
/**
 * This path joins role and config, and is a third page beside config/page and role/page.
 */
export const getMemberSupplierProcessRuleRoleConfigPage = get(
  '/member/supplier/process/rule/role/config/page',
);
export const getMemberSupplierProcessRuleRolePage = get('/member/supplier/process/rule/role/page');
export const postMemberSupplierProcessRuleAdd = post('/member/supplier/process/rule/add');
export const postMemberSupplierProcessRuleConfigPreview = post(
  '/member/supplier/process/rule/config/preview',
);
export const postMemberSupplierProcessRuleDelete = post('/member/supplier/process/rule/delete');
export const postMemberSupplierProcessRuleUpdate = post('/member/supplier/process/rule/update');
/**
 * Status has its own endpoint below update, apart from the update of the rule as a whole.
 */
export const postMemberSupplierProcessRuleUpdateStatus = post('/member/supplier/process/rule/update/status');
