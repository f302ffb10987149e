import {get, post} from '../endpoint';

export const getMemberCustomerVisitAll = get('/member/customer/visit/all');
export const getMemberCustomerVisitDetails = get('/member/customer/visit/details');
export const getMemberCustomerVisitList = get('/member/customer/visit/list');
export const getMemberCustomerVisitVisitTypeItems = get('/member/customer/visit/visitType/items');
export const postMemberCustomerVisitAddOrUpdate = post('/member/customer/visit/addOrUpdate');
export const postMemberCustomerVisitDelete = post('/member/customer/visit/delete');
