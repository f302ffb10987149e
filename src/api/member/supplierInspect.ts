/*
 * Binds the supplier inspection paths: reads for one record, a page, members, users and types,
 * then add, delete and update through post.
 */
import {get, post} from '../endpoint';

/**
 * There are two type lists, availableTypes and types. They are different endpoints, so a filter
 * and a form may need different ones.
 */
export const getMemberSupplierInspectAvailableTypes = get('/member/supplier/inspect/availableTypes');
export const getMemberSupplierInspectGet = get('/member/supplier/inspect/get');
export const getMemberSupplierInspectMembers = get('/member/supplier/inspect/members');
export const getMemberSupplierInspectPage = get('/member/supplier/inspect/page');
export const getMemberSupplierInspectTypes = get('/member/supplier/inspect/types');
export const getMemberSupplierInspectUsers = get('/member/supplier/inspect/users');
export const postMemberSupplierInspectAdd = post('/member/supplier/inspect/add');
export const postMemberSupplierInspectDelete = post('/member/supplier/inspect/delete');
export const postMemberSupplierInspectUpdate = post('/member/supplier/inspect/update');
