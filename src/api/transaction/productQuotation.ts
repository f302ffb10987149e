/*
 * Builds the calls for inquiries and product quotations directly under `/transaction`, without a
 * `mobile` segment. Lists, details and the external state enum are read with `get`; adding,
 * updating, deleting, submitting and auditing use `post`. The constants share no state and impose
 * no sequence. Beyond what the mobile endpoints offer, this set covers the quotation history and
 * inquiries not yet assigned.
 */
import {get, post} from '../endpoint';

export const getTransactionAuditProductQuotationList = get('/transaction/audit/product/quotation/list');
export const getTransactionAuditProductQuotationListTwo = get(
  '/transaction/audit/product/quotation/list/two',
);
export const getTransactionCorrespondingInquiryNumber = get('/transaction/corresponding/inquiry/number');
export const getTransactionInquiryDetails = get('/transaction/inquiry/details');
export const getTransactionProductInquiryDetails = get('/transaction/product/inquiry/details');
export const getTransactionProductInquiryList = get('/transaction/product/inquiry/list');
/**
 * `notAssigned` is one segment in camel case, whereas `ToSubmit` in other names becomes
 * `to/submit`. A path derived by splitting the constant's name at its capitals would therefore
 * miss this endpoint. This call is a `get`, its batch form a `post`.
 */
export const getTransactionProductInquiryNotAssignedAssigned = get(
  '/transaction/product/inquiry/notAssigned/assigned',
);
export const getTransactionProductInquiryNotAssignedList = get(
  '/transaction/product/inquiry/notAssigned/list',
);
export const getTransactionProductQuotationDetails = get('/transaction/product/quotation/details');
export const getTransactionProductQuotationHistoryList = get('/transaction/product/quotation/history/list');
export const getTransactionProductQuotationList = get('/transaction/product/quotation/list');
/**
 * The segment reads `quotationt` here and `quotation` in the list and details paths. These are
 * different addresses, so aligning the spelling on this side alone would change where the request
 * goes.
 */
export const getTransactionQuotationtInquiryExternalStateEnum = get(
  '/transaction/quotationt/inquiry/external/state/enum',
);
export const getTransactionQuotationtProductList = get('/transaction/quotationt/product/list');
export const getTransactionStayProductQuotationList = get('/transaction/stay/product/quotation/list');
export const getTransactionToSubmitProductQuotationList = get(
  '/transaction/to/submit/product/quotation/list',
);
export const postTransactionProductInquiryNotAssignedAssignedBatch = post(
  '/transaction/product/inquiry/notAssigned/assigned/batch',
);
export const postTransactionProductQuotationAdd = post('/transaction/product/quotation/add');
export const postTransactionProductQuotationDelete = post('/transaction/product/quotation/delete');
export const postTransactionProductQuotationDeleteAll = post('/transaction/product/quotation/delete/all');
export const postTransactionProductQuotationUpdate = post('/transaction/product/quotation/update');
/**
 * No step stands before `all` in this path, unlike `audit/all` and `to/submit/all`, which are
 * separate endpoints.
 */
export const postTransactionProductQuotationtAll = post('/transaction/product/quotationt/all');
export const postTransactionProductQuotationtAuditAll = post('/transaction/product/quotationt/audit/all');
export const postTransactionProductQuotationtAuditAllTwo = post(
  '/transaction/product/quotationt/audit/all/two',
);
export const postTransactionProductQuotationtAuditSubmit = post(
  '/transaction/product/quotationt/audit/submit',
);
export const postTransactionProductQuotationtAuditSubmitTwo = post(
  '/transaction/product/quotationt/audit/submit/two',
);
export const postTransactionProductQuotationtSubmit = post('/transaction/product/quotationt/submit');
export const postTransactionProductQuotationtToSubmit = post('/transaction/product/quotationt/to/submit');
export const postTransactionProductQuotationtToSubmitAll = post(
  '/transaction/product/quotationt/to/submit/all',
);
/**
 * Fetched with `post`, unlike the external enum above.
 */
export const postTransactionQuotationtInquiryInteriorStateEnum = post(
  '/transaction/quotationt/inquiry/interior/state/enum',
);
