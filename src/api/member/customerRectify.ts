import {get, post} from '../endpoint';

export const getMemberCustomerRectifyManageGet = get('/member/customer/rectify/manage/get');
export const getMemberCustomerRectifyManagePage = get('/member/customer/rectify/manage/page');
export const getMemberCustomerRectifyManageStatusList = get('/member/customer/rectify/manage/statusList');
export const getMemberCustomerRectifyStatusList = get('/member/customer/rectify/statusList');
export const getMemberCustomerRectifySummaryGet = get('/member/customer/rectify/summary/get');
export const getMemberCustomerRectifySummaryPage = get('/member/customer/rectify/summary/page');
export const getMemberCustomerRectifyWaitAddGet = get('/member/customer/rectify/waitAdd/get');
export const getMemberCustomerRectifyWaitAddPage = get('/member/customer/rectify/waitAdd/page');
export const getMemberCustomerRectifyWaitConfirmGet = get('/member/customer/rectify/waitConfirm/get');
export const getMemberCustomerRectifyWaitConfirmPage = get('/member/customer/rectify/waitConfirm/page');
export const postMemberCustomerRectifyManageRectify = post('/member/customer/rectify/manage/rectify');
export const postMemberCustomerRectifyManageUpdateReport = post(
  '/member/customer/rectify/manage/updateReport',
);
export const postMemberCustomerRectifyWaitAddAdd = post('/member/customer/rectify/waitAdd/add');
export const postMemberCustomerRectifyWaitAddDelete = post('/member/customer/rectify/waitAdd/delete');
export const postMemberCustomerRectifyWaitAddSend = post('/member/customer/rectify/waitAdd/send');
export const postMemberCustomerRectifyWaitAddUpdate = post('/member/customer/rectify/waitAdd/update');
export const postMemberCustomerRectifyWaitConfirmConfirm = post(
  '/member/customer/rectify/waitConfirm/confirm',
);
