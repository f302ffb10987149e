import {get, post} from '../endpoint';

export const getMemberSupplierAbilityAssignedPage = get('/member/supplier/ability/assigned/page');
export const getMemberSupplierAbilityAssignedPageitems = get('/member/supplier/ability/assigned/pageitems');
export const postMemberSupplierAbilityAssignedBind = post('/member/supplier/ability/assigned/bind');
