import {get, post} from '../endpoint';

export const getMemberStoreDetail = get('/member/store/detail');
export const getMemberStorePage = get('/member/store/page');
export const postMemberStoreAdd = post('/member/store/add');
export const postMemberStoreDelete = post('/member/store/delete');
export const postMemberStoreEnable = post('/member/store/enable');
export const postMemberStoreUpdate = post('/member/store/update');
