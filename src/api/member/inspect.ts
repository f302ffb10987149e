import {get, post} from '../endpoint';

export const getMemberInspectAvailableTypes = get('/member/inspect/availableTypes');
export const getMemberInspectGet = get('/member/inspect/get');
export const getMemberInspectMembers = get('/member/inspect/members');
export const getMemberInspectPage = get('/member/inspect/page');
export const getMemberInspectTypes = get('/member/inspect/types');
export const getMemberInspectUsers = get('/member/inspect/users');
export const postMemberInspectAdd = post('/member/inspect/add');
export const postMemberInspectDelete = post('/member/inspect/delete');
export const postMemberInspectUpdate = post('/member/inspect/update');
