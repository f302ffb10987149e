import {get, post} from '../endpoint';

export const getMemberCustomerDepositClassifyCategoryItems = get(
  '/member/customer/deposit/classify/category/items',
);
export const getMemberCustomerDepositClassifyCity = get('/member/customer/deposit/classify/city');
export const getMemberCustomerDepositClassifyDetail = get('/member/customer/deposit/classify/detail');
export const getMemberCustomerDepositClassifyPage = get('/member/customer/deposit/classify/page');
export const getMemberCustomerDepositClassifyProvince = get('/member/customer/deposit/classify/province');
export const getMemberCustomerDepositConfirmDetail = get('/member/customer/deposit/confirm/detail');
export const getMemberCustomerDepositConfirmPage = get('/member/customer/deposit/confirm/page');
export const getMemberCustomerDepositGradeOneDetail = get('/member/customer/deposit/grade/one/detail');
export const getMemberCustomerDepositGradeOnePage = get('/member/customer/deposit/grade/one/page');
export const getMemberCustomerDepositGradeTwoDetail = get('/member/customer/deposit/grade/two/detail');
export const getMemberCustomerDepositGradeTwoPage = get('/member/customer/deposit/grade/two/page');
export const getMemberCustomerDepositInspectDetail = get('/member/customer/deposit/inspect/detail');
export const getMemberCustomerDepositInspectPage = get('/member/customer/deposit/inspect/page');
export const getMemberCustomerDepositPageConditions = get('/member/customer/deposit/page/conditions');
export const getMemberCustomerDepositQualifyDetail = get('/member/customer/deposit/qualify/detail');
export const getMemberCustomerDepositQualifyPage = get('/member/customer/deposit/qualify/page');
export const getMemberCustomerDepositVerifyDetail = get('/member/customer/deposit/verify/detail');
export const getMemberCustomerDepositVerifyPage = get('/member/customer/deposit/verify/page');
export const postMemberCustomerDepositClassify = post('/member/customer/deposit/classify');
export const postMemberCustomerDepositConfirm = post('/member/customer/deposit/confirm');
export const postMemberCustomerDepositConfirmBatch = post('/member/customer/deposit/confirm/batch');
export const postMemberCustomerDepositGradeOne = post('/member/customer/deposit/grade/one');
export const postMemberCustomerDepositGradeOneBatch = post('/member/customer/deposit/grade/one/batch');
export const postMemberCustomerDepositGradeTwo = post('/member/customer/deposit/grade/two');
export const postMemberCustomerDepositGradeTwoBatch = post('/member/customer/deposit/grade/two/batch');
export const postMemberCustomerDepositInspect = post('/member/customer/deposit/inspect');
export const postMemberCustomerDepositQualify = post('/member/customer/deposit/qualify');
export const postMemberCustomerDepositQualifyBatch = post('/member/customer/deposit/qualify/batch');
export const postMemberCustomerDepositVerify = post('/member/customer/deposit/verify');
export const postMemberCustomerDepositVerifyBatch = post('/member/customer/deposit/verify/batch');
