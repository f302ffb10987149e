import {PublicApi} from '@/api';
import type {Decision} from '@/api/types/inquiry';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {StackEntry} from '@/services/useStackReset';
import type {QuotationRejection, RequestRejection} from '../Inquiry/routes';

type Send = (decision: Decision) => Promise<ApiReply<unknown>>;

type Family<Step extends string> = {
  title: Record<Step, TextId>;
  placeholder: TextId;
  missing: TextId;
  /** Which call turns a document down at each step. */
  send: Record<Step, Send>;
  /** Pages that are done with then, and the list that opens in their place. */
  closes: StackEntry['name'][];
  list: (step: Step) => StackEntry;
};

const QUOTATION_TITLE = 'workbench.inquiryQuotation.auditLayout.title';

const requests: Family<RequestRejection> = {
  title: {ONE: 'workbench.reject', TWO: 'workbench.reject'},
  placeholder: 'workbench.dianjishurubu',
  missing: 'workbench.qingshurubutong',
  send: {
    ONE: decision => PublicApi.postTransactionMobileInquiryDocumentsReview(decision),
    TWO: decision => PublicApi.postTransactionMobileInquiryDocumentsReviewTwo(decision),
  },
  closes: ['AuditLayout', 'InquiryDetailLayout', 'InquiryListLayout'],
  list: PAGE => ({name: 'InquiryListLayout', params: {PAGE}}),
};

const quotations: Family<QuotationRejection> = {
  title: {
    WAIT: QUOTATION_TITLE,
    ONE: QUOTATION_TITLE,
    TWO: QUOTATION_TITLE,
    SUBMIT: 'workbench.baojiabutongguoyuanyin',
  },
  placeholder: 'workbench.inquiryQuotation.auditLayout.placeholder',
  missing: 'workbench.inquiryQuotation.auditLayout.show',
  send: {
    WAIT: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceSubmit(decision),
    ONE: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAudit(decision),
    TWO: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAuditTwo(decision),
    SUBMIT: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAffirm(decision),
  },
  closes: ['AuditInquiryQuotatioLayout', 'InquiryQuotationDetail', 'InquiryQuotationList'],
  list: PAGE => ({name: 'InquiryQuotationList', params: {PAGE}}),
};

/** Requests for quotation and quotations, by the page that turns them down. */
export const FAMILIES = {AuditLayout: requests, AuditInquiryQuotatioLayout: quotations};
