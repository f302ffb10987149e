/*
 * Binds the supplier lifecycle paths, laid out by wait stage like those for appraisals. Each stage
 * has a page read, and its post calls repeat the stage segment before the action. Summary offers a
 * page and a detail across the group, and the constants hold no state that would link one stage to
 * the next.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierLifecyclePageItems = get('/member/supplier/lifecycle/pageItems');
export const getMemberSupplierLifecycleStatusList = get('/member/supplier/lifecycle/statusList');
export const getMemberSupplierLifecycleSummaryDetail = get('/member/supplier/lifecycle/summary/detail');
export const getMemberSupplierLifecycleSummaryPage = get('/member/supplier/lifecycle/summary/page');
export const getMemberSupplierLifecycleWaitAddPage = get('/member/supplier/lifecycle/waitAdd/page');
export const getMemberSupplierLifecycleWaitAuditOnePage = get('/member/supplier/lifecycle/waitAuditOne/page');
export const getMemberSupplierLifecycleWaitAuditTwoPage = get('/member/supplier/lifecycle/waitAuditTwo/page');
export const getMemberSupplierLifecycleWaitConfirmPage = get('/member/supplier/lifecycle/waitConfirm/page');
/**
 * Among the wait stages only waitGrade has a detail read. For the others the detail endpoint bound
 * here is summary/detail.
 */
export const getMemberSupplierLifecycleWaitGradeDetail = get('/member/supplier/lifecycle/waitGrade/detail');
export const getMemberSupplierLifecycleWaitGradePage = get('/member/supplier/lifecycle/waitGrade/page');
export const getMemberSupplierLifecycleWaitSubmitPage = get('/member/supplier/lifecycle/waitSubmit/page');
/**
 * This page is built with post, whereas the other pages in the group use get, so search by the
 * post prefix when looking for it.
 */
export const postMemberSupplierLifecycleArchivesManagementPage = post(
  '/member/supplier/lifecycle/archivesManagement/page',
);
/**
 * WaitAdd takes three actions, add, delete and update, where each other stage takes one. The first
 * Add in the name is part of the stage and the second is the action.
 */
export const postMemberSupplierLifecycleWaitAddAdd = post('/member/supplier/lifecycle/waitAdd/add');
export const postMemberSupplierLifecycleWaitAddDelete = post('/member/supplier/lifecycle/waitAdd/delete');
export const postMemberSupplierLifecycleWaitAddUpdate = post('/member/supplier/lifecycle/waitAdd/update');
/**
 * Unlike the appraisal audits, the two lifecycle audits have no auditBatch beside them.
 */
export const postMemberSupplierLifecycleWaitAuditOneAudit = post(
  '/member/supplier/lifecycle/waitAuditOne/audit',
);
export const postMemberSupplierLifecycleWaitAuditTwoAudit = post(
  '/member/supplier/lifecycle/waitAuditTwo/audit',
);
export const postMemberSupplierLifecycleWaitConfirmConfirm = post(
  '/member/supplier/lifecycle/waitConfirm/confirm',
);
export const postMemberSupplierLifecycleWaitGradeGrade = post('/member/supplier/lifecycle/waitGrade/grade');
export const postMemberSupplierLifecycleWaitSubmitSubmit = post(
  '/member/supplier/lifecycle/waitSubmit/submit',
);
