import {get, post} from '../endpoint';

export const getTransactionMobileNotarizeEnquiryQuotedPriceAffirmList = get(
  '/transaction/mobile/notarize/enquiry/quoted/price/affirm/list/',
);
export const getTransactionMobileNotarizeEnquiryQuotedPriceAuditListTwo = get(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/list/two',
);
export const getTransactionMobileNotarizeEnquiryQuotedPriceAuditList = get(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/list',
);
export const getTransactionMobileNotarizeEnquiryProductQuotationList = get(
  '/transaction/mobile/notarize/enquiry/product/quotation/list',
);
export const getTransactionMobileNotarizeEnquiryProductQuotationDetails = get(
  '/transaction/mobile/notarize/enquiry/product/quotation/details',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceSubmit = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/submit',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAffirm = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/affirm',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAuditTwo = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/two',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAudit = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit',
);
export const getTransactionMobileNotarizeEnquiryQuotedPriceList = get(
  '/transaction/mobile/notarize/enquiry/quoted/price/list',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceSubmitAll = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/submit/all',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAffirmAll = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/affirm/all',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAuditAllTwo = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/all/two',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAuditAll = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/all',
);
