import {get, post} from '../endpoint';

export const getMemberCustomerInvitationDetail = get('/member/customer/invitation/detail');
export const getMemberCustomerInvitationInfo = get('/member/customer/invitation/info');
export const getMemberCustomerInvitationReceivePage = get('/member/customer/invitation/receive/page');
export const getMemberCustomerInvitationSendPage = get('/member/customer/invitation/send/page');
export const getMemberCustomerInvitationStateList = get('/member/customer/invitation/stateList');
export const postMemberCustomerInvitationAdd = post('/member/customer/invitation/add');
export const postMemberCustomerInvitationDelete = post('/member/customer/invitation/delete');
export const postMemberCustomerInvitationSend = post('/member/customer/invitation/send');
export const postMemberCustomerInvitationUpdate = post('/member/customer/invitation/update');
