/*
 * Turns gateway paths under `/transaction/mobile` into callable endpoints for inquiries and
 * product quotations. `get` and `post` run once, when the module is first loaded, and importers
 * share the resulting constants. Nothing here keeps state or enforces an order between the steps;
 * that is left to the callers and the gateway. Each path has a twin without the `mobile` segment
 * among the plain product quotation endpoints, so a change to one side usually needs a look at the
 * other.
 */
import {get, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {InquiryProduct} from '../types/inquiry';

/**
 * The type arguments give the query first and the answer second. `id` and both paging fields are
 * required, as numbers or as digits in text, and pages count from 1. With `pageSize` 10 and a
 * `totalCount` of 23, `current` runs from 1 to 3.
 */
export const getTransactionMobileInquiryDetails = get<Paging & {id: Digits}, Page<InquiryProduct>>(
  '/transaction/mobile/inquiry/details',
);
export const postTransactionMobileProductQuotationtToSubmit = post(
  '/transaction/mobile/product/quotationt/to/submit',
);
export const postTransactionMobileProductQuotationUpdate = post(
  '/transaction/mobile/product/quotation/update',
);
/**
 * Sent with `post`, although the external list of states below is fetched with `get`; the verb
 * belongs to the endpoint as much as the path does.
 */
export const postTransactionMobileQuotationtInquiryInteriorStateEnum = post(
  '/transaction/mobile/quotationt/inquiry/interior/state/enum',
);
export const postTransactionMobileProductQuotationDelete = post(
  '/transaction/mobile/product/quotation/delete',
);
export const getTransactionMobileQuotationtInquiryExternalStateEnum = get(
  '/transaction/mobile/quotationt/inquiry/external/state/enum',
);
export const postTransactionMobileProductQuotationtAuditSubmit = post(
  '/transaction/mobile/product/quotationt/audit/submit',
);
export const getTransactionMobileAuditProductQuotationList = get(
  '/transaction/mobile/audit/product/quotation/list',
);
/**
 * A separate path from the one without `two`, not a parameter of it. No type arguments tell the
 * two apart, so the caller has to pick the right one.
 */
export const postTransactionMobileProductQuotationtAuditSubmitTwo = post(
  '/transaction/mobile/product/quotationt/audit/submit/two',
);
export const getTransactionMobileToSubmitProductQuotationList = get(
  '/transaction/mobile/to/submit/product/quotation/list',
);
export const getTransactionMobileStayProductQuotationList = get(
  '/transaction/mobile/stay/product/quotation/list',
);
export const getTransactionMobileAuditProductQuotationListTwo = get(
  '/transaction/mobile/audit/product/quotation/list/two',
);
export const postTransactionMobileProductQuotationDeleteAll = post(
  '/transaction/mobile/product/quotation/delete/all',
);
export const postTransactionMobileProductQuotationtAuditAll = post(
  '/transaction/mobile/product/quotationt/audit/all',
);
export const postTransactionMobileProductQuotationtToSubmitAll = post(
  '/transaction/mobile/product/quotationt/to/submit/all',
);
export const postTransactionMobileProductQuotationtAuditAllTwo = post(
  '/transaction/mobile/product/quotationt/audit/all/two',
);
export const postTransactionMobileProductQuotationtAll = post('/transaction/mobile/product/quotationt/all');
export const getTransactionMobileProductQuotationList = get('/transaction/mobile/product/quotation/list');
export const getTransactionMobileProductQuotationDetails = get(
  '/transaction/mobile/product/quotation/details',
);
export const postTransactionMobileProductQuotationtSubmit = post(
  '/transaction/mobile/product/quotationt/submit',
);
export const postTransactionMobileProductQuotationAdd = post('/transaction/mobile/product/quotation/add');
export const getTransactionMobileCorrespondingInquiryNumber = get(
  '/transaction/mobile/corresponding/inquiry/number',
);
export const getTransactionMobileQuotationtProductList = get('/transaction/mobile/quotationt/product/list');
export const getTransactionMobileProductInquiryList = get('/transaction/mobile/product/inquiry/list');
export const getTransactionMobileProductInquiryDetails = get('/transaction/mobile/product/inquiry/details');
