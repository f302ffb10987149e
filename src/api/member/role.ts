import {get, post} from '../endpoint';

export const getMemberRoleAuthTree = get('/member/role/authTree');
export const getMemberRoleGet = get('/member/role/get');
export const getMemberRoleMemberRoleList = get('/member/role/memberRoleList');
export const getMemberRoleOtherRoleList = get('/member/role/other/roleList');
export const getMemberRolePage = get('/member/role/page');
export const getMemberRolePageByname = get('/member/role/page/byname');
export const postMemberRoleAdd = post('/member/role/add');
export const postMemberRoleDelete = post('/member/role/delete');
export const postMemberRoleUpdate = post('/member/role/update');
export const postMemberRoleUpdatestatus = post('/member/role/updatestatus');
