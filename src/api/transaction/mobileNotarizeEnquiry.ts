/*
 * Declares the mobile endpoints for confirming quoted prices on enquiries. Five lists share
 * WorklistQuery and a Page of InquiryRow, so one list screen can serve them by taking a different
 * constant. The details read supplies the QuotationRecord, and the single actions send a Decision.
 * The batch variants are separate posts without declared types.
 */
import {get, post} from '../endpoint';
import type {Digits, Page} from '../types/common';
import type {Decision, InquiryRow, QuotationRecord, WorklistQuery} from '../types/inquiry';

/**
 * The list for the affirm step; the action itself is the post whose path ends in affirm.
 */
export const getTransactionMobileNotarizeEnquiryQuotedPriceAffirmList = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/notarize/enquiry/quoted/price/affirm/list/',
);
/**
 * Belongs with the audit post ending in two, while the list without that suffix belongs with the
 * plain audit post. The types are identical, so crossing them isn't caught at compile time.
 */
export const getTransactionMobileNotarizeEnquiryQuotedPriceAuditListTwo = get<
  WorklistQuery,
  Page<InquiryRow>
>('/transaction/mobile/notarize/enquiry/quoted/price/audit/list/two');
export const getTransactionMobileNotarizeEnquiryQuotedPriceAuditList = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/list',
);
export const getTransactionMobileNotarizeEnquiryProductQuotationList = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/notarize/enquiry/product/quotation/list',
);
/**
 * Answers a QuotationRecord, not the InquiryRow that the lists carry, so a row can't stand in for
 * the details.
 */
export const getTransactionMobileNotarizeEnquiryProductQuotationDetails = get<{id: Digits}, QuotationRecord>(
  '/transaction/mobile/notarize/enquiry/product/quotation/details',
);
/**
 * Submit, affirm and the two audits all take a Decision, which makes the path the sole difference
 * between them in this module. No answer type is named, so post's default applies.
 */
export const postTransactionMobileNotarizeEnquiryQuotedPriceSubmit = post<Decision>(
  '/transaction/mobile/notarize/enquiry/quoted/price/submit',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAffirm = post<Decision>(
  '/transaction/mobile/notarize/enquiry/quoted/price/affirm',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAuditTwo = post<Decision>(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/two',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAudit = post<Decision>(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit',
);
export const getTransactionMobileNotarizeEnquiryQuotedPriceList = get<WorklistQuery, Page<InquiryRow>>(
  '/transaction/mobile/notarize/enquiry/quoted/price/list',
);
/**
 * The batch posts don't reuse Decision or state another body type, so the compiler won't confirm
 * that a body fit for the single action fits here.
 */
export const postTransactionMobileNotarizeEnquiryQuotedPriceSubmitAll = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/submit/all',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAffirmAll = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/affirm/all',
);
/**
 * In the batch form two comes after all, while the single form ends in audit/two; the path can't
 * be derived by appending all to the single one.
 */
export const postTransactionMobileNotarizeEnquiryQuotedPriceAuditAllTwo = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/all/two',
);
export const postTransactionMobileNotarizeEnquiryQuotedPriceAuditAll = post(
  '/transaction/mobile/notarize/enquiry/quoted/price/audit/all',
);
