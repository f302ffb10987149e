import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';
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

export const quotationRoutes: RouteEntry<QuotationParams>[] = [
  {code: 'SubmitQuote', component: UnbuiltPage},
  {code: 'SubmitQuoteAuditDetail', component: UnbuiltPage},
  {code: 'SubmitQuoteAuditPreview', component: UnbuiltPage},
  {code: 'AuditQuoteOne', component: UnbuiltPage},
  {code: 'AuditQuoteOneAuditDetail', component: UnbuiltPage},
  {code: 'AuditQuoteOneAuditPreview', component: UnbuiltPage},
  {code: 'AuditQuoteTwo', component: UnbuiltPage},
  {code: 'AuditQuoteTwoAuditDetail', component: UnbuiltPage},
  {code: 'AuditQuoteTwoAuditPreview', component: UnbuiltPage},
  {code: 'ConfirmQuote', component: UnbuiltPage},
  {code: 'ConfirmQuoteAuditDetail', component: UnbuiltPage},
  {code: 'ConfirmQuoteAuditPreview', component: UnbuiltPage},
  {code: 'QuoteInquire', component: UnbuiltPage},
  {code: 'QuoteInquireAuditDetail', component: UnbuiltPage},
  {code: 'QuoteInquireRFQDetail', component: UnbuiltPage},
];
