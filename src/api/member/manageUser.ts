import {get, post} from '../endpoint';

export const getMemberManageUserGet = get('/member/manage/user/get');
export const getMemberManageUserPage = get('/member/manage/user/page');
export const postMemberManageUserAdd = post('/member/manage/user/add');
export const postMemberManageUserDelete = post('/member/manage/user/delete');
export const postMemberManageUserUpdate = post('/member/manage/user/update');
export const postMemberManageUserUpdatestatus = post('/member/manage/user/updatestatus');
