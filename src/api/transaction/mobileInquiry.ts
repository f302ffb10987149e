import {get, post} from '../endpoint';

export const postTransactionMobileInquiryDocumentsReviewTwo = post(
  '/transaction/mobile/inquiry/documents/review/two',
);
export const getTransactionMobileInquiryToAuditList = get('/transaction/mobile/inquiry/to/audit/list');
export const getTransactionMobileInquiryToAuditListTwo = get('/transaction/mobile/inquiry/to/audit/list/two');
export const getTransactionMobileSubmitInquirySheetList = get(
  '/transaction/mobile/submit/inquiry/sheet/list',
);
export const postTransactionMobileInquiryListAdd = post('/transaction/mobile/inquiry/list/add');
export const postTransactionMobileInquiryListSubmit = post('/transaction/mobile/inquiry/list/submit');
export const postTransactionMobileInquirySubmit = post('/transaction/mobile/inquiry/submit');
export const postTransactionMobileInquiryListUpdate = post('/transaction/mobile/inquiry/list/update');
export const postTransactionMobileInquiryListDelete = post('/transaction/mobile/inquiry/list/delete');
export const postTransactionMobileInquiryDocumentsReview = post(
  '/transaction/mobile/inquiry/documents/review',
);
export const getTransactionMobileInquiryListDetails = get('/transaction/mobile/inquiry/list/details');
export const getTransactionMobileEnquiryProductAll = get('/transaction/mobile/enquiry/product/all');
export const getTransactionMobileInquiryAddList = get('/transaction/mobile/inquiry/add/list');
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
