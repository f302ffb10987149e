/*
 * Binds member appraisals to their paths, arranged by waiting stage: publish, grade, submit, first
 * audit, second audit and notification. Each stage has a `page` to list and a `get` to open one
 * entry, and the work of the stage is a `post` under the same segment. Results and summaries are
 * read apart from the stages.
 */
import {get, post} from '../endpoint';

/**
 * Here `Get` at the end is the path's last segment, so the name has the word twice.
 */
export const getMemberAppraisalResultGet = get('/member/appraisal/result/get');
export const getMemberAppraisalResultPage = get('/member/appraisal/result/page');
export const getMemberAppraisalStatusList = get('/member/appraisal/statusList');
/**
 * A second page of summaries beside the plain summary page, under its own path.
 */
export const getMemberAppraisalSummaryAppointPage = get('/member/appraisal/summary/appointPage');
export const getMemberAppraisalSummaryGet = get('/member/appraisal/summary/get');
export const getMemberAppraisalSummaryPage = get('/member/appraisal/summary/page');
/**
 * First and second audit have the same pair of reads, so the reads and the audit action must be
 * taken from the same stage.
 */
export const getMemberAppraisalWaitAuditOneGet = get('/member/appraisal/waitAuditOne/get');
export const getMemberAppraisalWaitAuditOnePage = get('/member/appraisal/waitAuditOne/page');
export const getMemberAppraisalWaitAuditTwoGet = get('/member/appraisal/waitAuditTwo/get');
export const getMemberAppraisalWaitAuditTwoPage = get('/member/appraisal/waitAuditTwo/page');
export const getMemberAppraisalWaitGradeGet = get('/member/appraisal/waitGrade/get');
export const getMemberAppraisalWaitGradePage = get('/member/appraisal/waitGrade/page');
export const getMemberAppraisalWaitNotificationGet = get('/member/appraisal/waitNotification/get');
export const getMemberAppraisalWaitNotificationPage = get('/member/appraisal/waitNotification/page');
export const getMemberAppraisalWaitPublishGet = get('/member/appraisal/waitPublish/get');
export const getMemberAppraisalWaitPublishPage = get('/member/appraisal/waitPublish/page');
export const getMemberAppraisalWaitSubmitGet = get('/member/appraisal/waitSubmit/get');
export const getMemberAppraisalWaitSubmitPage = get('/member/appraisal/waitSubmit/page');
/**
 * Hangs from the appraisal root, not from a waiting stage as the actions below do.
 */
export const postMemberAppraisalDelete = post('/member/appraisal/delete');
export const postMemberAppraisalWaitAuditOneAudit = post('/member/appraisal/waitAuditOne/audit');
/**
 * Batch forms exist for the two audit stages and not for the other stages.
 */
export const postMemberAppraisalWaitAuditOneAuditBatch = post('/member/appraisal/waitAuditOne/auditBatch');
export const postMemberAppraisalWaitAuditTwoAudit = post('/member/appraisal/waitAuditTwo/audit');
export const postMemberAppraisalWaitAuditTwoAuditBatch = post('/member/appraisal/waitAuditTwo/auditBatch');
export const postMemberAppraisalWaitGradeGrade = post('/member/appraisal/waitGrade/grade');
/**
 * The stage and its action share a word, hence the repeat in name and path; grade and submit do
 * the same.
 */
export const postMemberAppraisalWaitNotificationNotification = post(
  '/member/appraisal/waitNotification/notification',
);
/**
 * The publish stage has two actions, add and update, where the grade stage has one.
 */
export const postMemberAppraisalWaitPublishAdd = post('/member/appraisal/waitPublish/add');
export const postMemberAppraisalWaitPublishUpdate = post('/member/appraisal/waitPublish/update');
export const postMemberAppraisalWaitSubmitSubmit = post('/member/appraisal/waitSubmit/submit');
