import {get, post} from '../endpoint';

export const getMemberMobileAssignedPage = get('/member/mobile/assigned/page');
export const getMemberMobileAssignedPageitems = get('/member/mobile/assigned/pageitems');
export const postMemberMobileAssignedBind = post('/member/mobile/assigned/bind');
