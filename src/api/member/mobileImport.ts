import {get, post} from '../endpoint';

export const getMemberMobileImportDetail = get('/member/mobile/import/detail');
export const getMemberMobileImportGet = get('/member/mobile/import/get');
export const getMemberMobileImportPage = get('/member/mobile/import/page');
export const getMemberMobileImportPageitems = get('/member/mobile/import/pageitems');
export const getMemberMobileImportPageitemsBasic = get('/member/mobile/import/pageitems/basic');
export const getMemberMobileImportPageitemsDetail = get('/member/mobile/import/pageitems/detail');
export const getMemberMobileImportPageitemsLevel = get('/member/mobile/import/pageitems/level');
export const getMemberMobileImportPageitemsRole = get('/member/mobile/import/pageitems/role');
export const postMemberMobileImportAdd = post('/member/mobile/import/add');
export const postMemberMobileImportCommit = post('/member/mobile/import/commit');
export const postMemberMobileImportDelete = post('/member/mobile/import/delete');
export const postMemberMobileImportUpdate = post('/member/mobile/import/update');
