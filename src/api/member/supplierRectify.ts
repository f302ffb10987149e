/*
 * Binds the supplier rectification paths in four groups: manage, summary, waitAdd and waitConfirm.
 * Each group has a get and a page read, and all but summary have post calls as well. Group and
 * action are both spelled out in a name, which keeps similar calls from clashing.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierRectifyManageGet = get('/member/supplier/rectify/manage/get');
export const getMemberSupplierRectifyManagePage = get('/member/supplier/rectify/manage/page');
/**
 * Manage has its own status list besides the general rectify/statusList. Take the one that belongs
 * to the page being filtered.
 */
export const getMemberSupplierRectifyManageStatusList = get('/member/supplier/rectify/manage/statusList');
export const getMemberSupplierRectifyStatusList = get('/member/supplier/rectify/statusList');
export const getMemberSupplierRectifySummaryGet = get('/member/supplier/rectify/summary/get');
export const getMemberSupplierRectifySummaryPage = get('/member/supplier/rectify/summary/page');
export const getMemberSupplierRectifyWaitAddGet = get('/member/supplier/rectify/waitAdd/get');
export const getMemberSupplierRectifyWaitAddPage = get('/member/supplier/rectify/waitAdd/page');
export const getMemberSupplierRectifyWaitConfirmGet = get('/member/supplier/rectify/waitConfirm/get');
export const getMemberSupplierRectifyWaitConfirmPage = get('/member/supplier/rectify/waitConfirm/page');
export const postMemberSupplierRectifyManageRectify = post('/member/supplier/rectify/manage/rectify');
/**
 * Here updateReport is a single segment, separate from the rectify action of the same group.
 */
export const postMemberSupplierRectifyManageUpdateReport = post(
  '/member/supplier/rectify/manage/updateReport',
);
export const postMemberSupplierRectifyWaitAddAdd = post('/member/supplier/rectify/waitAdd/add');
export const postMemberSupplierRectifyWaitAddDelete = post('/member/supplier/rectify/waitAdd/delete');
/**
 * Sending is a call of its own next to add and update, so neither of those names implies it.
 */
export const postMemberSupplierRectifyWaitAddSend = post('/member/supplier/rectify/waitAdd/send');
export const postMemberSupplierRectifyWaitAddUpdate = post('/member/supplier/rectify/waitAdd/update');
export const postMemberSupplierRectifyWaitConfirmConfirm = post(
  '/member/supplier/rectify/waitConfirm/confirm',
);
