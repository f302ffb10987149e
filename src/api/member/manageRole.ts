import {get, post} from '../endpoint';

export const getMemberManageRoleAuthTree = get('/member/manage/role/authTree');
export const getMemberManageRoleGet = get('/member/manage/role/get');
export const getMemberManageRolePage = get('/member/manage/role/page');
export const postMemberManageRoleAdd = post('/member/manage/role/add');
export const postMemberManageRoleDelete = post('/member/manage/role/delete');
export const postMemberManageRoleUpdate = post('/member/manage/role/update');
export const postMemberManageRoleUpdatestatus = post('/member/manage/role/updatestatus');
