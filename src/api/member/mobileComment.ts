import {get, post} from '../endpoint';

export const getMemberMobileCommentReceivePage = get('/member/mobile/comment/receive/page');
export const getMemberMobileCommentCompletePage = get('/member/mobile/comment/complete/page');
export const postMemberMobileCommentSave = post('/member/mobile/comment/save');
export const getMemberMobileCommentWaitPage = get('/member/mobile/comment/wait/page');
export const getMemberMobileCommentOrderProductGet = get('/member/mobile/comment/order/product/get');
export const getMemberMobileCommentProductCommentGet = get('/member/mobile/comment/product/comment/get');
