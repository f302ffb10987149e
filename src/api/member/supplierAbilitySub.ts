/*
 * Binds the paths under /member/supplier/ability/sub: reads through get first, then the calls
 * through post. Every constant stands alone and is set up at import, so the code fixes no order
 * between, say, add and commit. Request and answer types are left unstated.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierAbilitySubDetail = get('/member/supplier/ability/sub/detail');
export const getMemberSupplierAbilitySubExcelExportTemplate = get(
  '/member/supplier/ability/sub/excel/exportTemplate',
);
export const getMemberSupplierAbilitySubExcelRole = get('/member/supplier/ability/sub/excel/role');
export const getMemberSupplierAbilitySubGet = get('/member/supplier/ability/sub/get');
export const getMemberSupplierAbilitySubPage = get('/member/supplier/ability/sub/page');
/**
 * Here pageitems is an endpoint and also has four narrower ones below it: basic, detail, level and
 * role. They are separate calls, so this one can't stand in for them by an argument shown here.
 */
export const getMemberSupplierAbilitySubPageitems = get('/member/supplier/ability/sub/pageitems');
export const getMemberSupplierAbilitySubPageitemsBasic = get('/member/supplier/ability/sub/pageitems/basic');
export const getMemberSupplierAbilitySubPageitemsDetail = get(
  '/member/supplier/ability/sub/pageitems/detail',
);
export const getMemberSupplierAbilitySubPageitemsLevel = get('/member/supplier/ability/sub/pageitems/level');
export const getMemberSupplierAbilitySubPageitemsRole = get('/member/supplier/ability/sub/pageitems/role');
export const postMemberSupplierAbilitySubAdd = post('/member/supplier/ability/sub/add');
export const postMemberSupplierAbilitySubCommit = post('/member/supplier/ability/sub/commit');
export const postMemberSupplierAbilitySubDelete = post('/member/supplier/ability/sub/delete');
export const postMemberSupplierAbilitySubExcelImportMembers = post(
  '/member/supplier/ability/sub/excel/importMembers',
);
export const postMemberSupplierAbilitySubIntroduce = post('/member/supplier/ability/sub/introduce');
export const postMemberSupplierAbilitySubUpdate = post('/member/supplier/ability/sub/update');
/**
 * This belongs to the sub paths in spite of its last word. The endpoints under
 * /member/supplier/invitation are in supplierInvitation.ts.
 */
export const postMemberSupplierAbilitySubDiscoverInvitation = post(
  '/member/supplier/ability/sub/discover/invitation',
);
