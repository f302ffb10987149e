import {get, post} from '../endpoint';

export const getMemberCustomerAbilitySubDetail = get('/member/customer/ability/sub/detail');
export const getMemberCustomerAbilitySubExcelExportTemplate = get(
  '/member/customer/ability/sub/excel/exportTemplate',
);
export const getMemberCustomerAbilitySubExcelRole = get('/member/customer/ability/sub/excel/role');
export const getMemberCustomerAbilitySubGet = get('/member/customer/ability/sub/get');
export const getMemberCustomerAbilitySubPage = get('/member/customer/ability/sub/page');
export const getMemberCustomerAbilitySubPageitems = get('/member/customer/ability/sub/pageitems');
export const getMemberCustomerAbilitySubPageitemsBasic = get('/member/customer/ability/sub/pageitems/basic');
export const getMemberCustomerAbilitySubPageitemsDetail = get(
  '/member/customer/ability/sub/pageitems/detail',
);
export const getMemberCustomerAbilitySubPageitemsLevel = get('/member/customer/ability/sub/pageitems/level');
export const getMemberCustomerAbilitySubPageitemsRole = get('/member/customer/ability/sub/pageitems/role');
export const postMemberCustomerAbilitySubAdd = post('/member/customer/ability/sub/add');
export const postMemberCustomerAbilitySubCommit = post('/member/customer/ability/sub/commit');
export const postMemberCustomerAbilitySubDelete = post('/member/customer/ability/sub/delete');
export const postMemberCustomerAbilitySubExcelImportMembers = post(
  '/member/customer/ability/sub/excel/importMembers',
);
export const postMemberCustomerAbilitySubIntroduce = post('/member/customer/ability/sub/introduce');
export const postMemberCustomerAbilitySubUpdate = post('/member/customer/ability/sub/update');
export const postMemberCustomerAbilitySubDiscoverInvitation = post(
  '/member/customer/ability/sub/discover/invitation',
);
