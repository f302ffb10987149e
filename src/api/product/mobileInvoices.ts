/*
 * Mirrors the calls of invoices.ts one for one, with mobile inserted after product:
 * /product/invoices/list there is /product/mobile/invoices/list here. The strings are written out
 * in both places, so a change to one does not carry over to the other.
 */
import {get, post} from '../endpoint';

export const getProductMobileInvoicesList = get('/product/mobile/invoices/list');
export const getProductMobileInvoicesDetails = get('/product/mobile/invoices/details');
export const getProductMobileInvoicesImportBatchList = get('/product/mobile/invoices/import/batch/list');
export const getProductMobileInvoicesDetailsByNo = get('/product/mobile/invoices/details/byNo');
export const postProductMobileInvoicesImportBatchDelete = post(
  '/product/mobile/invoices/import/batch/delete',
);
export const postProductMobileInvoicesBatchDelete = post('/product/mobile/invoices/batch/delete');
export const postProductMobileInvoicesBatchReview = post('/product/mobile/invoices/batch/review');
export const postProductMobileInvoicesAddOrUpdate = post('/product/mobile/invoices/addOrUpdate');
