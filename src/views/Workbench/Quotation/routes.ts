import {page, type RouteEntry} from '@/services/route';
import type {DocumentParams} from '../documentParams';

/** The steps of a quotation, each by the code of the list of quotations that wait for it. */
export type QuotationStep = 'SubmitQuote' | 'AuditQuoteOne' | 'AuditQuoteTwo' | 'ConfirmQuote';

export type QuotationParams = Record<QuotationStep, undefined> &
  Record<`${QuotationStep}AuditDetail`, DocumentParams> &
  Record<`${QuotationStep}AuditPreview` | 'QuoteInquireAuditDetail', DocumentParams> & {
    /** Any new parameters make the list load anew: an order from a quotation has been paid. */
    QuoteInquire: Pick<DocumentParams, 'refresh'> | undefined;
    /** Shows the request that a quotation answers; the `id` is the request's. */
    QuoteInquireRFQDetail: {id: number};
  };

const worklist = page(() => import('./QuotationWorklist'));
const auditDetail = page(() => import('./AuditDetail'));
const preview = page(() => import('./QuotationPreview'));

export const quotationRoutes: RouteEntry<QuotationParams>[] = [
  {code: 'SubmitQuote', component: worklist},
  {code: 'SubmitQuoteAuditDetail', component: auditDetail, needs: ['id']},
  {code: 'SubmitQuoteAuditPreview', component: preview, needs: ['id']},
  {code: 'AuditQuoteOne', component: worklist},
  {code: 'AuditQuoteOneAuditDetail', component: auditDetail, needs: ['id']},
  {code: 'AuditQuoteOneAuditPreview', component: preview, needs: ['id']},
  {code: 'AuditQuoteTwo', component: worklist},
  {code: 'AuditQuoteTwoAuditDetail', component: auditDetail, needs: ['id']},
  {code: 'AuditQuoteTwoAuditPreview', component: preview, needs: ['id']},
  {code: 'ConfirmQuote', component: worklist},
  {code: 'ConfirmQuoteAuditDetail', component: auditDetail, needs: ['id']},
  {code: 'ConfirmQuoteAuditPreview', component: preview, needs: ['id']},
  {code: 'QuoteInquire', component: page(() => import('./QuotationRecords'))},
  {code: 'QuoteInquireAuditDetail', component: preview, needs: ['id']},
  {code: 'QuoteInquireRFQDetail', component: page(() => import('./LinkedRequest')), needs: ['id']},
];
