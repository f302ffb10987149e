/*
 * Builds the calls for quoted prices on notarize enquiries, all under
 * `/transaction/notarize/enquiry`. State enums, lists and details are read with `get`, while
 * submit, audit and affirm go out with `post`. The module holds no state and checks no order
 * between those steps, so callers choose the call that fits the record's current step.
 */
import {get, post} from '../endpoint';

export const getTransactionNotarizeEnquiryExternalStateEnum = get(
  '/transaction/notarize/enquiry/external/state/enum',
);
/**
 * Read with `get` like its external counterpart; the interior enum of the product quotation
 * endpoints is a `post`, so the verb can't be carried over from there.
 */
export const getTransactionNotarizeEnquiryInteriorStateEnum = get(
  '/transaction/notarize/enquiry/interior/state/enum',
);
export const getTransactionNotarizeEnquiryProductQuotationDetails = get(
  '/transaction/notarize/enquiry/product/quotation/details',
);
export const getTransactionNotarizeEnquiryProductQuotationList = get(
  '/transaction/notarize/enquiry/product/quotation/list',
);
export const getTransactionNotarizeEnquiryQuotedPriceAffirmList = get(
  '/transaction/notarize/enquiry/quoted/price/affirm/list/',
);
export const getTransactionNotarizeEnquiryQuotedPriceAuditList = get(
  '/transaction/notarize/enquiry/quoted/price/audit/list',
);
export const getTransactionNotarizeEnquiryQuotedPriceAuditListTwo = get(
  '/transaction/notarize/enquiry/quoted/price/audit/list/two',
);
export const getTransactionNotarizeEnquiryQuotedPriceDetails = get(
  '/transaction/notarize/enquiry/quoted/price/details',
);
export const getTransactionNotarizeEnquiryQuotedPriceList = get(
  '/transaction/notarize/enquiry/quoted/price/list',
);
export const postTransactionNotarizeEnquiryQuotedPriceAffirm = post(
  '/transaction/notarize/enquiry/quoted/price/affirm',
);
/**
 * The `all` variant is an address of its own rather than a flag on the single call.
 */
export const postTransactionNotarizeEnquiryQuotedPriceAffirmAll = post(
  '/transaction/notarize/enquiry/quoted/price/affirm/all',
);
export const postTransactionNotarizeEnquiryQuotedPriceAudit = post(
  '/transaction/notarize/enquiry/quoted/price/audit',
);
export const postTransactionNotarizeEnquiryQuotedPriceAuditAll = post(
  '/transaction/notarize/enquiry/quoted/price/audit/all',
);
/**
 * `two` comes last, after `all`: the path is `audit/all/two`, not `audit/two/all`. The same order
 * holds in the constant's name.
 */
export const postTransactionNotarizeEnquiryQuotedPriceAuditAllTwo = post(
  '/transaction/notarize/enquiry/quoted/price/audit/all/two',
);
export const postTransactionNotarizeEnquiryQuotedPriceAuditTwo = post(
  '/transaction/notarize/enquiry/quoted/price/audit/two',
);
export const postTransactionNotarizeEnquiryQuotedPriceSubmit = post(
  '/transaction/notarize/enquiry/quoted/price/submit',
);
export const postTransactionNotarizeEnquiryQuotedPriceSubmitAll = post(
  '/transaction/notarize/enquiry/quoted/price/submit/all',
);
