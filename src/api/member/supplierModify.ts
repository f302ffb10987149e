/*
 * Binds the supplier modify paths for three steps: grade one, grade two and confirm. Each step has
 * page and detail reads, a post on the bare step path and a batch variant of it. The layout
 * matches those steps in supplierDeposit.ts, with modify in place of deposit, so mixing up the two
 * imports compiles but calls the other process.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierModifyConfirmDetail = get('/member/supplier/modify/confirm/detail');
export const getMemberSupplierModifyConfirmPage = get('/member/supplier/modify/confirm/page');
export const getMemberSupplierModifyGradeOneDetail = get('/member/supplier/modify/grade/one/detail');
export const getMemberSupplierModifyGradeOnePage = get('/member/supplier/modify/grade/one/page');
export const getMemberSupplierModifyGradeTwoDetail = get('/member/supplier/modify/grade/two/detail');
export const getMemberSupplierModifyGradeTwoPage = get('/member/supplier/modify/grade/two/page');
/**
 * One conditions read serves the three pages; it isn't repeated per step.
 */
export const getMemberSupplierModifyPageConditions = get('/member/supplier/modify/page/conditions');
export const postMemberSupplierModifyConfirm = post('/member/supplier/modify/confirm');
export const postMemberSupplierModifyConfirmBatch = post('/member/supplier/modify/confirm/batch');
export const postMemberSupplierModifyGradeOne = post('/member/supplier/modify/grade/one');
export const postMemberSupplierModifyGradeOneBatch = post('/member/supplier/modify/grade/one/batch');
export const postMemberSupplierModifyGradeTwo = post('/member/supplier/modify/grade/two');
export const postMemberSupplierModifyGradeTwoBatch = post('/member/supplier/modify/grade/two/batch');
