import {get, post} from '../endpoint';

export const getProductCustomerGetCustomerAttributeValue = get('/product/customer/getCustomerAttributeValue');
export const getProductCustomerGetCustomerAttributeValueList = get(
  '/product/customer/getCustomerAttributeValueList',
);
export const postProductCustomerDeleteCustomerAttributeValue = post(
  '/product/customer/deleteCustomerAttributeValue',
);
export const postProductCustomerSyncAttributeValue = post('/product/customer/syncAttributeValue');
export const postProductCustomerUpdateCustomerAttributeValueStatus = post(
  '/product/customer/updateCustomerAttributeValueStatus',
);
export const postProductCustomerSaveOrUpdateCustomerAttributeValue = post(
  '/product/customer/saveOrUpdateCustomerAttributeValue',
);
