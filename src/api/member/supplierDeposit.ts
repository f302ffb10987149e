/*
 * Binds the supplier deposit paths, grouped by step: verify, qualify, inspect, grade one, grade
 * two, classify and confirm. Every step has a page and a detail read, and its post call uses the
 * bare step path, as with deposit/verify. The constants are sorted by name, so their order says
 * nothing about the order in which the steps run. Callers combine them: a page to list, a detail
 * to open, a post to act.
 */
import {get, post} from '../endpoint';

/**
 * Classify needs more reads than the other steps: category/items, city and province come on top of
 * page and detail. The maintenance paths have a similar trio under detail/record/classify, but
 * those are separate strings and have to be changed separately.
 */
export const getMemberSupplierDepositClassifyCategoryItems = get(
  '/member/supplier/deposit/classify/category/items',
);
export const getMemberSupplierDepositClassifyCity = get('/member/supplier/deposit/classify/city');
export const getMemberSupplierDepositClassifyDetail = get('/member/supplier/deposit/classify/detail');
export const getMemberSupplierDepositClassifyPage = get('/member/supplier/deposit/classify/page');
export const getMemberSupplierDepositClassifyProvince = get('/member/supplier/deposit/classify/province');
export const getMemberSupplierDepositConfirmDetail = get('/member/supplier/deposit/confirm/detail');
export const getMemberSupplierDepositConfirmPage = get('/member/supplier/deposit/confirm/page');
export const getMemberSupplierDepositGradeOneDetail = get('/member/supplier/deposit/grade/one/detail');
export const getMemberSupplierDepositGradeOnePage = get('/member/supplier/deposit/grade/one/page');
export const getMemberSupplierDepositGradeTwoDetail = get('/member/supplier/deposit/grade/two/detail');
export const getMemberSupplierDepositGradeTwoPage = get('/member/supplier/deposit/grade/two/page');
export const getMemberSupplierDepositInspectDetail = get('/member/supplier/deposit/inspect/detail');
export const getMemberSupplierDepositInspectPage = get('/member/supplier/deposit/inspect/page');
/**
 * The conditions read is shared by the whole deposit group, since no step has one of its own.
 */
export const getMemberSupplierDepositPageConditions = get('/member/supplier/deposit/page/conditions');
export const getMemberSupplierDepositQualifyDetail = get('/member/supplier/deposit/qualify/detail');
export const getMemberSupplierDepositQualifyPage = get('/member/supplier/deposit/qualify/page');
export const getMemberSupplierDepositVerifyDetail = get('/member/supplier/deposit/verify/detail');
export const getMemberSupplierDepositVerifyPage = get('/member/supplier/deposit/verify/page');
/**
 * Classify and inspect have no batch endpoint, while verify, qualify, both grades and confirm do.
 * A screen that offers batch handling for all steps alike would find no constant for these two.
 */
export const postMemberSupplierDepositClassify = post('/member/supplier/deposit/classify');
export const postMemberSupplierDepositConfirm = post('/member/supplier/deposit/confirm');
export const postMemberSupplierDepositConfirmBatch = post('/member/supplier/deposit/confirm/batch');
export const postMemberSupplierDepositGradeOne = post('/member/supplier/deposit/grade/one');
/**
 * The batch path is the single path plus /batch. Picking the wrong one still compiles if only the
 * name is mistaken, as both are built the same way.
 */
export const postMemberSupplierDepositGradeOneBatch = post('/member/supplier/deposit/grade/one/batch');
export const postMemberSupplierDepositGradeTwo = post('/member/supplier/deposit/grade/two');
export const postMemberSupplierDepositGradeTwoBatch = post('/member/supplier/deposit/grade/two/batch');
export const postMemberSupplierDepositInspect = post('/member/supplier/deposit/inspect');
export const postMemberSupplierDepositQualify = post('/member/supplier/deposit/qualify');
export const postMemberSupplierDepositQualifyBatch = post('/member/supplier/deposit/qualify/batch');
export const postMemberSupplierDepositVerify = post('/member/supplier/deposit/verify');
export const postMemberSupplierDepositVerifyBatch = post('/member/supplier/deposit/verify/batch');
