/*
 * Declares the endpoints of the inquiry process under /transaction: adding, updating and deleting,
 * then submitting and two review paths, with lists to work from. Single and batch actions sit on
 * separate paths, the batch ones containing an all segment. No types are declared, so the shapes
 * in types/inquiry aren't enforced here.
 */
import {get, post} from '../endpoint';

/**
 * Interior and external records are two reads with separate paths; the state enums below are split
 * in the same way.
 */
export const getTransactionGetInquiryInteriorRecordList = get('/transaction/getInquiryInteriorRecordList');
export const getTransactionGetInquiryExternalRecordList = get('/transaction/getInquiryExternalRecordList');
export const postTransactionInquiryListUpdate = post('/transaction/inquiry/list/update');
export const getTransactionProductInquiryInteriorStateEnum = get(
  '/transaction/product/inquiry/interior/state/enum',
);
export const postTransactionInquiryListDelete = post('/transaction/inquiry/list/delete');
export const getTransactionProductInquiryExternalStateEnum = get(
  '/transaction/product/inquiry/external/state/enum',
);
/**
 * The two segment marks this as separate from documents/review, and the audit lists are split
 * likewise. Pair the review with the list of the same step.
 */
export const postTransactionInquiryDocumentsReviewTwo = post('/transaction/inquiry/documents/review/two');
export const getTransactionInquiryToAuditList = get('/transaction/inquiry/to/audit/list');
export const getTransactionInquiryToAuditListTwo = get('/transaction/inquiry/to/audit/list/two');
export const getTransactionSubmitInquirySheetList = get('/transaction/submit/inquiry/sheet/list');
export const getTransactionInquiryList = get('/transaction/inquiry/list');
/**
 * Extends the path of the single delete with all, so importing the wrong constant changes the
 * endpoint without a type error.
 */
export const postTransactionInquiryListDeleteAll = post('/transaction/inquiry/list/delete/all');
export const postTransactionInquiryDocumentsReviewAll = post('/transaction/inquiry/documents/review/all');
export const postTransactionInquiryDocumentsReviewAllTwo = post(
  '/transaction/inquiry/documents/review/all/two',
);
export const postTransactionInquiryListSubmitAll = post('/transaction/inquiry/list/submit/all');
export const postTransactionInquirySubmitAll = post('/transaction/inquiry/submit/all');
/**
 * Differs from the submit below by the list segment alone; they are two endpoints, and each has
 * its own batch form.
 */
export const postTransactionInquiryListSubmit = post('/transaction/inquiry/list/submit');
export const postTransactionInquirySubmit = post('/transaction/inquiry/submit');
export const postTransactionInquiryListAdd = post('/transaction/inquiry/list/add');
export const getTransactionInquiryGetUpperMemberCommodity = get(
  '/transaction/inquiry/getUpperMemberCommodity',
);
export const postTransactionMemberInquiryIntegralUpdate = post('/transaction/member/inquiry/integral/update');
export const getTransactionInquiryAddList = get('/transaction/inquiry/add/list');
export const postTransactionInquiryDocumentsReview = post('/transaction/inquiry/documents/review');
export const getTransactionInquiryListDetails = get('/transaction/inquiry/list/details');
/**
 * The path says enquiry where most others say inquiry. The string is what identifies the endpoint,
 * so the spelling must not be unified.
 */
export const getTransactionEnquiryProductList = get('/transaction/enquiry/product/list');
export const getTransactionEnquiryProductAll = get('/transaction/enquiry/product/all');
export const getTransactionInquiryProductDetails = get('/transaction/inquiry/product/details');
export const getTransactionInquiryGetShopInquiryList = get('/transaction/inquiry/getShopInquiryList');
