import {get, post} from '../endpoint';

export const getProductCustomerGetCustomerCategoryAttributeList = get(
  '/product/customer/getCustomerCategoryAttributeList',
);
export const getProductCustomerGetMroCustomerCategoryAttributeList = get(
  '/product/customer/getMroCustomerCategoryAttributeList',
);
export const postProductCustomerSaveCustomerCategoryAttribute = post(
  '/product/customer/saveCustomerCategoryAttribute',
);
export const postProductCustomerSaveCustomerCategoryAttributeSort = post(
  '/product/customer/saveCustomerCategoryAttributeSort',
);
export const postProductCustomerDeleteCustomerCategoryAttribute = post(
  '/product/customer/deleteCustomerCategoryAttribute',
);
