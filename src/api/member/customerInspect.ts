import {get, post} from '../endpoint';

export const getMemberCustomerInspectAvailableTypes = get('/member/customer/inspect/availableTypes');
export const getMemberCustomerInspectGet = get('/member/customer/inspect/get');
export const getMemberCustomerInspectMembers = get('/member/customer/inspect/members');
export const getMemberCustomerInspectPage = get('/member/customer/inspect/page');
export const getMemberCustomerInspectTypes = get('/member/customer/inspect/types');
export const getMemberCustomerInspectUsers = get('/member/customer/inspect/users');
export const postMemberCustomerInspectAdd = post('/member/customer/inspect/add');
export const postMemberCustomerInspectDelete = post('/member/customer/inspect/delete');
export const postMemberCustomerInspectUpdate = post('/member/customer/inspect/update');
