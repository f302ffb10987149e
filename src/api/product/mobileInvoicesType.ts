/*
 * Mirrors the calls of invoicesType.ts one for one under /product/mobile.
 */
import {get, post} from '../endpoint';

export const getProductMobileInvoicesTypeList = get('/product/mobile/invoices/type/list');
/**
 * Bound with get like its twin in invoicesType.ts, so the path and not the prefix tells what the
 * call does.
 */
export const getProductMobileInvoicesTypeDelete = get('/product/mobile/invoices/type/delete');
export const getProductMobileInvoicesTypeDetails = get('/product/mobile/invoices/type/details');
export const getProductMobileInvoicesTypeAll = get('/product/mobile/invoices/type/all');
export const postProductMobileInvoicesTypeStartOrStop = post('/product/mobile/invoices/type/startOrStop');
export const postProductMobileInvoicesTypeAddOrUpdate = post('/product/mobile/invoices/type/addOrUpdate');
