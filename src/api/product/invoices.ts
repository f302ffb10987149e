/*
 * Binds the product invoice calls: lists and details go through get, batch deletes, review and
 * saving through post.
 */
import {get, post} from '../endpoint';

export const getProductInvoicesList = get('/product/invoices/list');
export const getProductInvoicesDetails = get('/product/invoices/details');
export const getProductInvoicesImportBatchList = get('/product/invoices/import/batch/list');
export const getProductInvoicesDetailsByNo = get('/product/invoices/details/byNo');
export const postProductInvoicesImportBatchDelete = post('/product/invoices/import/batch/delete');
export const postProductInvoicesBatchDelete = post('/product/invoices/batch/delete');
export const postProductInvoicesBatchReview = post('/product/invoices/batch/review');
/**
 * One path serves both adding and updating, so there is no separate create call here.
 */
export const postProductInvoicesAddOrUpdate = post('/product/invoices/addOrUpdate');
