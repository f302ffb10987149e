/*
 * Declares the applet endpoints for product quotations: reads for details, history, a sum and the
 * audit list, and posts for adding, submitting and auditing. None of them declares its own query,
 * body or answer type.
 */
import {get, post} from '../endpoint';

export const getTransactionAppletProductQuotationAuditList = get(
  '/transaction/applet/product/quotation/audit/list',
);
export const getTransactionAppletProductQuotationDetails = get(
  '/transaction/applet/product/quotation/details',
);
export const getTransactionAppletProductQuotationHistoryList = get(
  '/transaction/applet/product/quotation/history/list',
);
export const getTransactionAppletProductQuotationSum = get('/transaction/applet/product/quotation/sum');
export const postTransactionAppletProductQuotationAdd = post('/transaction/applet/product/quotation/add');
/**
 * The two audit submits, one and two, have separate paths, so the step is chosen by picking the
 * constant.
 */
export const postTransactionAppletProductQuotationtAuditSubmitOne = post(
  '/transaction/applet/product/quotationt/audit/submit/one',
);
export const postTransactionAppletProductQuotationtAuditSubmitTwo = post(
  '/transaction/applet/product/quotationt/audit/submit/two',
);
export const postTransactionAppletProductQuotationtSubmit = post(
  '/transaction/applet/product/quotationt/submit',
);
export const postTransactionAppletProductQuotationtToSubmit = post(
  '/transaction/applet/product/quotationt/to/submit',
);
