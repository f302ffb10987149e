import {get, post} from '../endpoint';

export const getProductCustomerGetCustomerAttribute = get('/product/customer/getCustomerAttribute');
export const getProductCustomerGetCustomerAttributeList = get('/product/customer/getCustomerAttributeList');
export const getProductCustomerGetCustomerAttributeTree = get('/product/customer/getCustomerAttributeTree');
export const postProductCustomerDeleteCustomerAttribute = post('/product/customer/deleteCustomerAttribute');
export const postProductCustomerSyncAttribute = post('/product/customer/syncAttribute');
export const postProductCustomerUpdateCustomerAttributeStatus = post(
  '/product/customer/updateCustomerAttributeStatus',
);
export const postProductCustomerSaveOrUpdateCustomerAttribute = post(
  '/product/customer/saveOrUpdateCustomerAttribute',
);
export const postProductCustomerGetMemberCustomerCategoryAttribute = post(
  '/product/customer/getMemberCustomerCategoryAttribute',
);
export const postProductCustomerGetEffectiveAttribute = post('/product/customer/getEffectiveAttribute');
