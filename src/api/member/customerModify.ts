import {get, post} from '../endpoint';

export const getMemberCustomerModifyConfirmDetail = get('/member/customer/modify/confirm/detail');
export const getMemberCustomerModifyConfirmPage = get('/member/customer/modify/confirm/page');
export const getMemberCustomerModifyGradeOneDetail = get('/member/customer/modify/grade/one/detail');
export const getMemberCustomerModifyGradeOnePage = get('/member/customer/modify/grade/one/page');
export const getMemberCustomerModifyGradeTwoDetail = get('/member/customer/modify/grade/two/detail');
export const getMemberCustomerModifyGradeTwoPage = get('/member/customer/modify/grade/two/page');
export const getMemberCustomerModifyPageConditions = get('/member/customer/modify/page/conditions');
export const postMemberCustomerModifyConfirm = post('/member/customer/modify/confirm');
export const postMemberCustomerModifyConfirmBatch = post('/member/customer/modify/confirm/batch');
export const postMemberCustomerModifyGradeOne = post('/member/customer/modify/grade/one');
export const postMemberCustomerModifyGradeOneBatch = post('/member/customer/modify/grade/one/batch');
export const postMemberCustomerModifyGradeTwo = post('/member/customer/modify/grade/two');
export const postMemberCustomerModifyGradeTwoBatch = post('/member/customer/modify/grade/two/batch');
