import {get, post} from '../endpoint';

export const getMemberMobileDepositClassifyCategoryItems = get(
  '/member/mobile/deposit/classify/category/items',
);
export const getMemberMobileDepositClassifyCity = get('/member/mobile/deposit/classify/city');
export const getMemberMobileDepositClassifyDetail = get('/member/mobile/deposit/classify/detail');
export const getMemberMobileDepositClassifyPage = get('/member/mobile/deposit/classify/page');
export const getMemberMobileDepositClassifyProvince = get('/member/mobile/deposit/classify/province');
export const getMemberMobileDepositConfirmDetail = get('/member/mobile/deposit/confirm/detail');
export const getMemberMobileDepositConfirmPage = get('/member/mobile/deposit/confirm/page');
export const getMemberMobileDepositGradeOneDetail = get('/member/mobile/deposit/grade/one/detail');
export const getMemberMobileDepositGradeOnePage = get('/member/mobile/deposit/grade/one/page');
export const getMemberMobileDepositGradePage = get('/member/mobile/deposit/grade/page');
export const getMemberMobileDepositGradeTwoDetail = get('/member/mobile/deposit/grade/two/detail');
export const getMemberMobileDepositGradeTwoPage = get('/member/mobile/deposit/grade/two/page');
export const getMemberMobileDepositInspectDetail = get('/member/mobile/deposit/inspect/detail');
export const getMemberMobileDepositInspectPage = get('/member/mobile/deposit/inspect/page');
export const getMemberMobileDepositPageConditions = get('/member/mobile/deposit/page/conditions');
export const getMemberMobileDepositQualifyDetail = get('/member/mobile/deposit/qualify/detail');
export const getMemberMobileDepositQualifyPage = get('/member/mobile/deposit/qualify/page');
export const getMemberMobileDepositVerifyDetail = get('/member/mobile/deposit/verify/detail');
export const getMemberMobileDepositVerifyPage = get('/member/mobile/deposit/verify/page');
export const postMemberMobileDepositClassify = post('/member/mobile/deposit/classify');
export const postMemberMobileDepositConfirm = post('/member/mobile/deposit/confirm');
export const postMemberMobileDepositGradeOne = post('/member/mobile/deposit/grade/one');
export const postMemberMobileDepositGradeTwo = post('/member/mobile/deposit/grade/two');
export const postMemberMobileDepositInspect = post('/member/mobile/deposit/inspect');
export const postMemberMobileDepositQualify = post('/member/mobile/deposit/qualify');
export const postMemberMobileDepositVerify = post('/member/mobile/deposit/verify');
