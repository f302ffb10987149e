import {get, post} from '../endpoint';

export const getMemberOrgGet = get('/member/org/get');
export const getMemberOrgNonStoreTree = get('/member/org/non/store/tree');
export const getMemberOrgSelectOrg = get('/member/org/selectOrg');
export const getMemberOrgTree = get('/member/org/tree');
export const postMemberOrgAdd = post('/member/org/add');
export const postMemberOrgDelete = post('/member/org/delete');
export const postMemberOrgUpdate = post('/member/org/update');
