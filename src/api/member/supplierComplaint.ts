/*
 * Binds the supplier complaint paths in two parallel branches, sub and upper. Both have get and
 * page reads and the same five post calls: add, delete, send, submit and update. Only the segment
 * after complaint differs, so a caller has to take all its constants from one branch to stay on
 * the same set of endpoints.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierComplaintStatusList = get('/member/supplier/complaint/statusList');
export const getMemberSupplierComplaintSubGet = get('/member/supplier/complaint/sub/get');
/**
 * The members read exists for sub only; upper has no counterpart.
 */
export const getMemberSupplierComplaintSubMembers = get('/member/supplier/complaint/sub/members');
export const getMemberSupplierComplaintSubPage = get('/member/supplier/complaint/sub/page');
export const getMemberSupplierComplaintUpperGet = get('/member/supplier/complaint/upper/get');
export const getMemberSupplierComplaintUpperPage = get('/member/supplier/complaint/upper/page');
export const postMemberSupplierComplaintSubAdd = post('/member/supplier/complaint/sub/add');
export const postMemberSupplierComplaintSubDelete = post('/member/supplier/complaint/sub/delete');
/**
 * Send and submit are two distinct endpoints in either branch, so one can't be swapped for the
 * other.
 */
export const postMemberSupplierComplaintSubSend = post('/member/supplier/complaint/sub/send');
export const postMemberSupplierComplaintSubSubmit = post('/member/supplier/complaint/sub/submit');
export const postMemberSupplierComplaintSubUpdate = post('/member/supplier/complaint/sub/update');
export const postMemberSupplierComplaintUpperAdd = post('/member/supplier/complaint/upper/add');
export const postMemberSupplierComplaintUpperDelete = post('/member/supplier/complaint/upper/delete');
export const postMemberSupplierComplaintUpperSend = post('/member/supplier/complaint/upper/send');
export const postMemberSupplierComplaintUpperSubmit = post('/member/supplier/complaint/upper/submit');
export const postMemberSupplierComplaintUpperUpdate = post('/member/supplier/complaint/upper/update');
