import {get, post} from '../endpoint';

export const getMemberCustomerAbilityAssignedPage = get('/member/customer/ability/assigned/page');
export const getMemberCustomerAbilityAssignedPageitems = get('/member/customer/ability/assigned/pageitems');
export const postMemberCustomerAbilityAssignedBind = post('/member/customer/ability/assigned/bind');
