import {get, post} from '../endpoint';

export const getProductCustomerGetCustomerCategoryById = get('/product/customer/getCustomerCategoryById');
export const getProductCustomerGetCustomerCategory = get('/product/customer/getCustomerCategory');
export const getProductCustomerGetCustomerCategoryList = get('/product/customer/getCustomerCategoryList');
export const getProductCustomerGetMemberCustomerCategoryTree = get(
  '/product/customer/getMemberCustomerCategoryTree',
);
export const getProductCustomerGetCustomerCategoryTree = get('/product/customer/getCustomerCategoryTree');
export const getProductCustomerGetMemberIdList = get('/product/customer/getMemberIdList');
export const getProductCustomerGetCategoryInspectionList = get('/product/customer/getCategoryInspectionList');
export const postProductCustomerDeleteCustomerCategory = post('/product/customer/deleteCustomerCategory');
export const postProductCustomerSyncCategory = post('/product/customer/syncCategory');
export const postProductCustomerSaveOrUpdateCustomerCategory = post(
  '/product/customer/saveOrUpdateCustomerCategory',
);
