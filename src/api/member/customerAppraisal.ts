import {get, post} from '../endpoint';

export const getMemberCustomerAppraisalResultGet = get('/member/customer/appraisal/result/get');
export const getMemberCustomerAppraisalResultPage = get('/member/customer/appraisal/result/page');
export const getMemberCustomerAppraisalStatusList = get('/member/customer/appraisal/statusList');
export const getMemberCustomerAppraisalSummaryAppointPage = get(
  '/member/customer/appraisal/summary/appointPage',
);
export const getMemberCustomerAppraisalSummaryGet = get('/member/customer/appraisal/summary/get');
export const getMemberCustomerAppraisalSummaryPage = get('/member/customer/appraisal/summary/page');
export const getMemberCustomerAppraisalWaitAuditOneGet = get('/member/customer/appraisal/waitAuditOne/get');
export const getMemberCustomerAppraisalWaitAuditOnePage = get('/member/customer/appraisal/waitAuditOne/page');
export const getMemberCustomerAppraisalWaitAuditTwoGet = get('/member/customer/appraisal/waitAuditTwo/get');
export const getMemberCustomerAppraisalWaitAuditTwoPage = get('/member/customer/appraisal/waitAuditTwo/page');
export const getMemberCustomerAppraisalWaitGradeGet = get('/member/customer/appraisal/waitGrade/get');
export const getMemberCustomerAppraisalWaitGradePage = get('/member/customer/appraisal/waitGrade/page');
export const getMemberCustomerAppraisalWaitNotificationGet = get(
  '/member/customer/appraisal/waitNotification/get',
);
export const getMemberCustomerAppraisalWaitNotificationPage = get(
  '/member/customer/appraisal/waitNotification/page',
);
export const getMemberCustomerAppraisalWaitPublishGet = get('/member/customer/appraisal/waitPublish/get');
export const getMemberCustomerAppraisalWaitPublishPage = get('/member/customer/appraisal/waitPublish/page');
export const getMemberCustomerAppraisalWaitSubmitGet = get('/member/customer/appraisal/waitSubmit/get');
export const getMemberCustomerAppraisalWaitSubmitPage = get('/member/customer/appraisal/waitSubmit/page');
export const postMemberCustomerAppraisalDelete = post('/member/customer/appraisal/delete');
export const postMemberCustomerAppraisalWaitAuditOneAudit = post(
  '/member/customer/appraisal/waitAuditOne/audit',
);
export const postMemberCustomerAppraisalWaitAuditOneAuditBatch = post(
  '/member/customer/appraisal/waitAuditOne/auditBatch',
);
export const postMemberCustomerAppraisalWaitAuditTwoAudit = post(
  '/member/customer/appraisal/waitAuditTwo/audit',
);
export const postMemberCustomerAppraisalWaitAuditTwoAuditBatch = post(
  '/member/customer/appraisal/waitAuditTwo/auditBatch',
);
export const postMemberCustomerAppraisalWaitGradeGrade = post('/member/customer/appraisal/waitGrade/grade');
export const postMemberCustomerAppraisalWaitNotificationNotification = post(
  '/member/customer/appraisal/waitNotification/notification',
);
export const postMemberCustomerAppraisalWaitPublishAdd = post('/member/customer/appraisal/waitPublish/add');
export const postMemberCustomerAppraisalWaitPublishUpdate = post(
  '/member/customer/appraisal/waitPublish/update',
);
export const postMemberCustomerAppraisalWaitSubmitSubmit = post(
  '/member/customer/appraisal/waitSubmit/submit',
);
