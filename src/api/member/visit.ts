/*
 * Binds the member visit paths. They mirror supplierVisit.ts without the supplier segment, so
 * check the import's source.
 */
import {get, post} from '../endpoint';

export const getMemberVisitAll = get('/member/visit/all');
export const getMemberVisitDetails = get('/member/visit/details');
export const getMemberVisitList = get('/member/visit/list');
export const getMemberVisitVisitTypeItems = get('/member/visit/visitType/items');
export const postMemberVisitAddOrUpdate = post('/member/visit/addOrUpdate');
export const postMemberVisitDelete = post('/member/visit/delete');
