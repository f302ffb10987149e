import {get, post} from '../endpoint';

export const getMemberInvitationDetail = get('/member/invitation/detail');
export const getMemberInvitationInfo = get('/member/invitation/info');
export const getMemberInvitationReceivePage = get('/member/invitation/receive/page');
export const getMemberInvitationSendPage = get('/member/invitation/send/page');
export const getMemberInvitationStateList = get('/member/invitation/stateList');
export const postMemberInvitationAdd = post('/member/invitation/add');
export const postMemberInvitationDelete = post('/member/invitation/delete');
export const postMemberInvitationSend = post('/member/invitation/send');
export const postMemberInvitationUpdate = post('/member/invitation/update');
