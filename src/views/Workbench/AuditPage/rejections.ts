import {PublicApi} from '@/api';
import type {Decision} from '@/api/types/inquiry';
import type {AppParams} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import type {RejectableStep} from '../routes';

type Rejection = {
  send: (decision: Decision) => Promise<ApiReply<unknown>>;
  /** The page of the document, which is done with once it has been turned down. */
  from: keyof AppParams;
};

/** How a document is turned down at each step. */
export const REJECTIONS: Record<RejectableStep, Rejection> = {
  WaitAuditOrderOne: {
    send: decision => PublicApi.postOrderMobileProcurementOrderReviewed(decision),
    from: 'WaitAuditOrderOneDetail',
  },
  WaitAuditOrderTwo: {
    send: decision => PublicApi.postOrderMobileProcurementOrderReviewedTwo(decision),
    from: 'WaitAuditOrderTwoDetail',
  },
  AuditRfqOne: {
    send: decision => PublicApi.postTransactionMobileInquiryDocumentsReview(decision),
    from: 'AuditRfqOneAuditDetail',
  },
  AuditRfqTwo: {
    send: decision => PublicApi.postTransactionMobileInquiryDocumentsReviewTwo(decision),
    from: 'AuditRfqTwoAuditDetail',
  },
  SubmitQuote: {
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceSubmit(decision),
    from: 'SubmitQuoteAuditDetail',
  },
  AuditQuoteOne: {
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAudit(decision),
    from: 'AuditQuoteOneAuditDetail',
  },
  AuditQuoteTwo: {
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAuditTwo(decision),
    from: 'AuditQuoteTwoAuditDetail',
  },
  ConfirmQuote: {
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAffirm(decision),
    from: 'ConfirmQuoteAuditDetail',
  },
};
