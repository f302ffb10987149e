/*
 * Declares the mobile inquiry endpoints, typed where the first argument describes what is sent and
 * the second what is answered. Worklists take a WorklistQuery and answer a Page of InquiryRow; the
 * id of a row then leads to the details and products reads, and actions go out as a Decision. The
 * batch posts and a few reads at the end carry no types.
 */
import {get, post} from '../endpoint';
import type {Digits, Page} from '../types/common';
import type {
  Decision,
  InquiryForm,
  InquiryProduct,
  InquiryRecord,
  InquiryRow,
  InquirySupplier,
  WorklistQuery,
} from '../types/inquiry';

/**
 * Takes a Decision just like the first review, so the compiler can't tell the two steps apart.
 * With one type argument given, the answer type falls back to post's default.
 */
export const postTransactionMobileInquiryDocumentsReviewTwo = post<Decision>(
  '/transaction/mobile/inquiry/documents/review/two',
);
/**
 * Shares its types with the audit list whose path ends in two; a screen switches step by switching
 * the constant, with no change to how it reads rows.
 */
export const getTransactionMobileInquiryToAuditList = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/inquiry/to/audit/list',
);
export const getTransactionMobileInquiryToAuditListTwo = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/inquiry/to/audit/list/two',
);
export const getTransactionMobileSubmitInquirySheetList = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/submit/inquiry/sheet/list',
);
/** Answers with the new request's id. */
export const postTransactionMobileInquiryListAdd = post<InquiryForm & InquirySupplier, number>(
  '/transaction/mobile/inquiry/list/add',
);
/**
 * This and the submit below both accept a Decision and differ by the list segment in the path, so
 * a mix-up compiles.
 */
export const postTransactionMobileInquiryListSubmit = post<Decision>(
  '/transaction/mobile/inquiry/list/submit',
);
export const postTransactionMobileInquirySubmit = post<Decision>('/transaction/mobile/inquiry/submit');
/**
 * Takes the InquiryForm alone, whereas adding also requires the InquirySupplier fields.
 */
export const postTransactionMobileInquiryListUpdate = post<InquiryForm>(
  '/transaction/mobile/inquiry/list/update',
);
/**
 * The id must be a number here, while the details read takes Digits.
 */
export const postTransactionMobileInquiryListDelete = post<{id: number}>(
  '/transaction/mobile/inquiry/list/delete',
);
export const postTransactionMobileInquiryDocumentsReview = post<Decision>(
  '/transaction/mobile/inquiry/documents/review',
);
export const getTransactionMobileInquiryListDetails = get<{id: Digits}, InquiryRecord>(
  '/transaction/mobile/inquiry/list/details',
);
/**
 * Answers the products as a plain array, so there is no page to advance.
 */
export const getTransactionMobileEnquiryProductAll = get<{id: Digits}, InquiryProduct[]>(
  '/transaction/mobile/enquiry/product/all',
);
export const getTransactionMobileInquiryAddList = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/inquiry/add/list',
);
/**
 * No type arguments from here to the end, so a caller that starts using one of these should first
 * declare its query or body and its answer.
 */
export const getTransactionMobileProductInquiryInteriorStateEnum = get(
  '/transaction/mobile/product/inquiry/interior/state/enum',
);
export const getTransactionMobileProductInquiryExternalStateEnum = get(
  '/transaction/mobile/product/inquiry/external/state/enum',
);
export const getTransactionMobileInquiryList = get('/transaction/mobile/inquiry/list');
export const postTransactionMobileInquiryDocumentsReviewAll = post(
  '/transaction/mobile/inquiry/documents/review/all',
);
export const postTransactionMobileInquiryDocumentsReviewAllTwo = post(
  '/transaction/mobile/inquiry/documents/review/all/two',
);
export const postTransactionMobileInquiryListSubmitAll = post('/transaction/mobile/inquiry/list/submit/all');
export const postTransactionMobileInquirySubmitAll = post('/transaction/mobile/inquiry/submit/all');
export const postTransactionMobileMemberInquiryIntegralUpdate = post(
  '/transaction/mobile/member/inquiry/integral/update',
);
export const postTransactionMobileInquiryListDeleteAll = post('/transaction/mobile/inquiry/list/delete/all');
export const getTransactionMobileEnquiryProductList = get('/transaction/mobile/enquiry/product/list');
