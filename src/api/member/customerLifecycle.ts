import {get, post} from '../endpoint';

export const getMemberCustomerLifecyclePageItems = get('/member/customer/lifecycle/pageItems');
export const getMemberCustomerLifecycleStatusList = get('/member/customer/lifecycle/statusList');
export const getMemberCustomerLifecycleSummaryDetail = get('/member/customer/lifecycle/summary/detail');
export const getMemberCustomerLifecycleSummaryPage = get('/member/customer/lifecycle/summary/page');
export const getMemberCustomerLifecycleWaitAddPage = get('/member/customer/lifecycle/waitAdd/page');
export const getMemberCustomerLifecycleWaitAuditOnePage = get('/member/customer/lifecycle/waitAuditOne/page');
export const getMemberCustomerLifecycleWaitAuditTwoPage = get('/member/customer/lifecycle/waitAuditTwo/page');
export const getMemberCustomerLifecycleWaitConfirmPage = get('/member/customer/lifecycle/waitConfirm/page');
export const getMemberCustomerLifecycleWaitGradeDetail = get('/member/customer/lifecycle/waitGrade/detail');
export const getMemberCustomerLifecycleWaitGradePage = get('/member/customer/lifecycle/waitGrade/page');
export const getMemberCustomerLifecycleWaitSubmitPage = get('/member/customer/lifecycle/waitSubmit/page');
export const postMemberCustomerLifecycleArchivesManagementPage = post(
  '/member/customer/lifecycle/archivesManagement/page',
);
export const postMemberCustomerLifecycleWaitAddAdd = post('/member/customer/lifecycle/waitAdd/add');
export const postMemberCustomerLifecycleWaitAddDelete = post('/member/customer/lifecycle/waitAdd/delete');
export const postMemberCustomerLifecycleWaitAddUpdate = post('/member/customer/lifecycle/waitAdd/update');
export const postMemberCustomerLifecycleWaitAuditOneAudit = post(
  '/member/customer/lifecycle/waitAuditOne/audit',
);
export const postMemberCustomerLifecycleWaitAuditTwoAudit = post(
  '/member/customer/lifecycle/waitAuditTwo/audit',
);
export const postMemberCustomerLifecycleWaitConfirmConfirm = post(
  '/member/customer/lifecycle/waitConfirm/confirm',
);
export const postMemberCustomerLifecycleWaitGradeGrade = post('/member/customer/lifecycle/waitGrade/grade');
export const postMemberCustomerLifecycleWaitSubmitSubmit = post(
  '/member/customer/lifecycle/waitSubmit/submit',
);
