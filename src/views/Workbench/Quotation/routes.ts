import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type QuotationParams = {
  SubmitQuote: object | undefined;
  SubmitQuoteAuditDetail: object | undefined;
  SubmitQuoteAuditPreview: object | undefined;
  AuditQuoteOne: object | undefined;
  AuditQuoteOneAuditDetail: object | undefined;
  AuditQuoteOneAuditPreview: object | undefined;
  AuditQuoteTwo: object | undefined;
  AuditQuoteTwoAuditDetail: object | undefined;
  AuditQuoteTwoAuditPreview: object | undefined;
  ConfirmQuote: object | undefined;
  ConfirmQuoteAuditDetail: object | undefined;
  ConfirmQuoteAuditPreview: object | undefined;
  QuoteInquire: object | undefined;
  QuoteInquireAuditDetail: object | undefined;
  QuoteInquireRFQDetail: object | undefined;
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
