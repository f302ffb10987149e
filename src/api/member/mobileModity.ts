import {get, post} from '../endpoint';

export const getMemberMobileModityConfirmDetail = get('/member/mobile/modity/confirm/detail');
export const getMemberMobileModityConfirmPage = get('/member/mobile/modity/confirm/page');
export const getMemberMobileModityGradeOneDetail = get('/member/mobile/modity/grade/one/detail');
export const getMemberMobileModityGradeOnePage = get('/member/mobile/modity/grade/one/page');
export const getMemberMobileModityGradePage = get('/member/mobile/modity/grade/page');
export const getMemberMobileModityGradeTwoDetail = get('/member/mobile/modity/grade/two/detail');
export const getMemberMobileModityGradeTwoPage = get('/member/mobile/modity/grade/two/page');
export const getMemberMobileModityPageConditions = get('/member/mobile/modity/page/conditions');
export const postMemberMobileModityConfirm = post('/member/mobile/modity/confirm');
export const postMemberMobileModityGradeOne = post('/member/mobile/modity/grade/one');
export const postMemberMobileModityGradeTwo = post('/member/mobile/modity/grade/two');
