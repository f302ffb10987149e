import type {InquiryTerms} from '@/api/types/inquiry';
import {formatMessage} from '@/services/text';

/** A term that was left open says so. */
export const orNone = (term: keyof InquiryTerms) => (terms: InquiryTerms) =>
  terms[term] || formatMessage({id: 'workbench.inquiryQuotation.inquiryQuotationDetail.none'});
