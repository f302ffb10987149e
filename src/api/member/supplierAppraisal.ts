/*
 * Binds the supplier appraisal paths, which are grouped by the stage an appraisal is waiting in.
 * Each wait stage has a page read and a get read, and its post calls carry the same stage segment,
 * so a stage's list, record and action can be found by one shared word. Summary and result are
 * read-only groups beside the stages. The order of the stages isn't expressed in the code, and the
 * constants are listed by name rather than by sequence.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierAppraisalResultGet = get('/member/supplier/appraisal/result/get');
export const getMemberSupplierAppraisalResultPage = get('/member/supplier/appraisal/result/page');
export const getMemberSupplierAppraisalStatusList = get('/member/supplier/appraisal/statusList');
/**
 * Summary has two lists: this appointPage and the plain page. The first is a single path segment,
 * so it isn't a page endpoint below an appoint one.
 */
export const getMemberSupplierAppraisalSummaryAppointPage = get(
  '/member/supplier/appraisal/summary/appointPage',
);
export const getMemberSupplierAppraisalSummaryGet = get('/member/supplier/appraisal/summary/get');
export const getMemberSupplierAppraisalSummaryPage = get('/member/supplier/appraisal/summary/page');
export const getMemberSupplierAppraisalWaitAuditOneGet = get('/member/supplier/appraisal/waitAuditOne/get');
export const getMemberSupplierAppraisalWaitAuditOnePage = get('/member/supplier/appraisal/waitAuditOne/page');
export const getMemberSupplierAppraisalWaitAuditTwoGet = get('/member/supplier/appraisal/waitAuditTwo/get');
export const getMemberSupplierAppraisalWaitAuditTwoPage = get('/member/supplier/appraisal/waitAuditTwo/page');
export const getMemberSupplierAppraisalWaitGradeGet = get('/member/supplier/appraisal/waitGrade/get');
export const getMemberSupplierAppraisalWaitGradePage = get('/member/supplier/appraisal/waitGrade/page');
export const getMemberSupplierAppraisalWaitNotificationGet = get(
  '/member/supplier/appraisal/waitNotification/get',
);
export const getMemberSupplierAppraisalWaitNotificationPage = get(
  '/member/supplier/appraisal/waitNotification/page',
);
export const getMemberSupplierAppraisalWaitPublishGet = get('/member/supplier/appraisal/waitPublish/get');
export const getMemberSupplierAppraisalWaitPublishPage = get('/member/supplier/appraisal/waitPublish/page');
export const getMemberSupplierAppraisalWaitSubmitGet = get('/member/supplier/appraisal/waitSubmit/get');
export const getMemberSupplierAppraisalWaitSubmitPage = get('/member/supplier/appraisal/waitSubmit/page');
/**
 * Delete carries no stage segment, unlike the other post calls here.
 */
export const postMemberSupplierAppraisalDelete = post('/member/supplier/appraisal/delete');
export const postMemberSupplierAppraisalWaitAuditOneAudit = post(
  '/member/supplier/appraisal/waitAuditOne/audit',
);
/**
 * Both audit stages have a single and a batch endpoint. Grade, notification, publish and submit
 * have no batch form, so several records there take one call each unless the endpoint itself
 * accepts more.
 */
export const postMemberSupplierAppraisalWaitAuditOneAuditBatch = post(
  '/member/supplier/appraisal/waitAuditOne/auditBatch',
);
export const postMemberSupplierAppraisalWaitAuditTwoAudit = post(
  '/member/supplier/appraisal/waitAuditTwo/audit',
);
export const postMemberSupplierAppraisalWaitAuditTwoAuditBatch = post(
  '/member/supplier/appraisal/waitAuditTwo/auditBatch',
);
export const postMemberSupplierAppraisalWaitGradeGrade = post('/member/supplier/appraisal/waitGrade/grade');
/**
 * The doubled word is stage plus action: waitNotification is the stage and notification the
 * action. WaitGradeGrade and WaitSubmitSubmit are built the same way.
 */
export const postMemberSupplierAppraisalWaitNotificationNotification = post(
  '/member/supplier/appraisal/waitNotification/notification',
);
/**
 * This stage offers add and update instead of an action named after itself, so there is no
 * WaitPublishPublish to look for.
 */
export const postMemberSupplierAppraisalWaitPublishAdd = post('/member/supplier/appraisal/waitPublish/add');
export const postMemberSupplierAppraisalWaitPublishUpdate = post(
  '/member/supplier/appraisal/waitPublish/update',
);
export const postMemberSupplierAppraisalWaitSubmitSubmit = post(
  '/member/supplier/appraisal/waitSubmit/submit',
);
