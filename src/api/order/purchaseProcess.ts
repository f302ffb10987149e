import {get, post} from '../endpoint';

export const getOrderPurchaseProcessPage = get('/order/purchase/process/page');
export const getOrderPurchaseProcessContractPage = get('/order/purchase/process/contract/page');
export const getOrderPurchaseProcessPageSrm = get('/order/purchase/process/pageSRM');
export const getOrderPurchaseProcessAfterSaleSrmBaseList = get(
  '/order/purchase/process/after/sale/srm/base/list',
);
export const getOrderPurchaseProcessAfterSaleSrmPage = get('/order/purchase/process/after/sale/srm/page');
export const getOrderPurchaseProcessAfterSaleGet = get('/order/purchase/process/after/sale/get');
export const getOrderPurchaseProcessBaseList = get('/order/purchase/process/base/list');
export const getOrderPurchaseProcessList = get('/order/purchase/process/list');
export const getOrderPurchaseProcessGet = get('/order/purchase/process/get');
export const getOrderPurchaseProcessGetSrm = get('/order/purchase/process/getSRM');
export const getOrderPurchaseProcessBaseTradeProcessSrm = get('/order/purchase/process/baseTradeProcessSRM');
export const postOrderPurchaseProcessUpdate = post('/order/purchase/process/update');
export const postOrderPurchaseProcessStatusUpdate = post('/order/purchase/process/status/update');
export const postOrderPurchaseProcessUpdateSrm = post('/order/purchase/process/updateSRM');
export const postOrderPurchaseProcessDelete = post('/order/purchase/process/delete');
export const postOrderPurchaseProcessAfterSaleSrmUpdate = post(
  '/order/purchase/process/after/sale/srm/update',
);
export const postOrderPurchaseProcessAfterSaleSrmSave = post('/order/purchase/process/after/sale/srm/save');
export const postOrderPurchaseProcessCreate = post('/order/purchase/process/create');
export const postOrderPurchaseProcessCreateSrm = post('/order/purchase/process/createSRM');
export const postOrderPurchaseProcessSaveDefault = post('/order/purchase/process/saveDefault');
