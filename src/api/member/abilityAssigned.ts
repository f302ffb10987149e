/*
 * Binds reading and binding of assigned members, with two reads by `get` and one change by `post`.
 */
import {get, post} from '../endpoint';

export const getMemberAbilityAssignedPage = get('/member/ability/assigned/page');
export const getMemberAbilityAssignedPageitems = get('/member/ability/assigned/pageitems');
export const postMemberAbilityAssignedBind = post('/member/ability/assigned/bind');
