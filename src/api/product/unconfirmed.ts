import {get, post} from '../endpoint';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getWarehouseMobileInvoicesDetails = get('/warehouse/mobile/invoices/details');
export const getWarehouseMobileInvoicesDetailsByNo = get('/warehouse/mobile/invoices/details/by/no');
export const getWarehouseMobileInvoicesProductList = get('/warehouse/mobile/invoices/product/list');
export const getWarehouseMobileInvoicesTypeAll = get('/warehouse/mobile/invoices/type/all');
export const getWarehouseMobileWarehouseAll = get('/warehouse/mobile/warehouse/all');
export const postWarehouseMobileInvoicesAdd = post('/warehouse/mobile/invoices/add');
