import {get, post} from '../endpoint';

export const getMemberModifyConfirmDetail = get('/member/modify/confirm/detail');
export const getMemberModifyConfirmPage = get('/member/modify/confirm/page');
export const getMemberModifyGradeOneDetail = get('/member/modify/grade/one/detail');
export const getMemberModifyGradeOnePage = get('/member/modify/grade/one/page');
export const getMemberModifyGradeTwoDetail = get('/member/modify/grade/two/detail');
export const getMemberModifyGradeTwoPage = get('/member/modify/grade/two/page');
export const getMemberModifyPageConditions = get('/member/modify/page/conditions');
export const postMemberModifyConfirm = post('/member/modify/confirm');
export const postMemberModifyConfirmBatch = post('/member/modify/confirm/batch');
export const postMemberModifyGradeOne = post('/member/modify/grade/one');
export const postMemberModifyGradeOneBatch = post('/member/modify/grade/one/batch');
export const postMemberModifyGradeTwo = post('/member/modify/grade/two');
export const postMemberModifyGradeTwoBatch = post('/member/modify/grade/two/batch');
