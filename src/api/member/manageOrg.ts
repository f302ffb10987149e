import {get, post} from '../endpoint';

export const getMemberManageOrgGet = get('/member/manage/org/get');
export const getMemberManageOrgTree = get('/member/manage/org/tree');
export const postMemberManageOrgAdd = post('/member/manage/org/add');
export const postMemberManageOrgDelete = post('/member/manage/org/delete');
export const postMemberManageOrgUpdate = post('/member/manage/org/update');
