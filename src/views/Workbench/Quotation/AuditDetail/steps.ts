import {PublicApi} from '@/api';
import type {DocumentStep} from '../../quotes/StepButtons';

/** What is done with a quotation on the page of that code. */
export const STEPS = {
  SubmitQuoteAuditDetail: {
    title: 'workbench.SubmitQuote',
    label: 'workbench.jieshoubaojia',
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceSubmit(decision),
    success: 'workbench.tijiaoxunjiadan_cg',
    refusal: 'workbench.bujieshoubaojia',
    refusesAs: 'SubmitQuote',
  },
  AuditQuoteOneAuditDetail: {
    title: 'workbench.AuditQuoteOne',
    label: 'workbench.approve',
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAudit(decision),
    success: 'workbench.shenheyijixun_cg',
    refusal: 'workbench.reject',
    refusesAs: 'AuditQuoteOne',
  },
  AuditQuoteTwoAuditDetail: {
    title: 'workbench.AuditQuoteTwo',
    label: 'workbench.approve',
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAuditTwo(decision),
    success: 'workbench.shenheerjixun_cg',
    refusal: 'workbench.reject',
    refusesAs: 'AuditQuoteTwo',
  },
  ConfirmQuoteAuditDetail: {
    title: 'workbench.ConfirmQuote',
    label: 'workbench.jieshoubaojia',
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAffirm(decision),
    success: 'workbench.tijiaoxunjiadan_cg',
    refusal: 'workbench.bujieshoubaojia',
    refusesAs: 'ConfirmQuote',
  },
} satisfies Record<string, DocumentStep>;
