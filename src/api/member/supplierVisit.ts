/*
 * Binds the supplier visit paths: four reads, then a save and a delete through post.
 */
import {get, post} from '../endpoint';

export const getMemberSupplierVisitAll = get('/member/supplier/visit/all');
export const getMemberSupplierVisitDetails = get('/member/supplier/visit/details');
export const getMemberSupplierVisitList = get('/member/supplier/visit/list');
export const getMemberSupplierVisitVisitTypeItems = get('/member/supplier/visit/visitType/items');
/**
 * Adding and updating share this endpoint, so there is no separate constant for either.
 */
export const postMemberSupplierVisitAddOrUpdate = post('/member/supplier/visit/addOrUpdate');
export const postMemberSupplierVisitDelete = post('/member/supplier/visit/delete');
