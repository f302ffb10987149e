/*
 * Binds the lookups, the delete, the start or stop switch and the saving of invoice types.
 */
import {get, post} from '../endpoint';

export const getProductInvoicesTypeList = get('/product/invoices/type/list');
/**
 * The get prefix names the helper and not the effect: this path is the delete.
 */
export const getProductInvoicesTypeDelete = get('/product/invoices/type/delete');
export const getProductInvoicesTypeDetails = get('/product/invoices/type/details');
export const getProductInvoicesTypeAll = get('/product/invoices/type/all');
export const postProductInvoicesTypeStartOrStop = post('/product/invoices/type/startOrStop');
export const postProductInvoicesTypeAddOrUpdate = post('/product/invoices/type/addOrUpdate');
