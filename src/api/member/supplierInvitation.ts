/*
 * Binds the supplier invitation paths, with reads through get and changes through post. Lists are
 * split by direction, receive or send, and the state list stands apart from both.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierInvitationDetail = get('/member/supplier/invitation/detail');
export const getMemberSupplierInvitationInfo = get('/member/supplier/invitation/info');
export const getMemberSupplierInvitationReceivePage = get('/member/supplier/invitation/receive/page');
export const getMemberSupplierInvitationSendPage = get('/member/supplier/invitation/send/page');
export const getMemberSupplierInvitationStateList = get('/member/supplier/invitation/stateList');
export const postMemberSupplierInvitationAdd = post('/member/supplier/invitation/add');
export const postMemberSupplierInvitationDelete = post('/member/supplier/invitation/delete');
/**
 * This post shares its stem with send/page, but that one is a list read through get.
 */
export const postMemberSupplierInvitationSend = post('/member/supplier/invitation/send');
export const postMemberSupplierInvitationUpdate = post('/member/supplier/invitation/update');
