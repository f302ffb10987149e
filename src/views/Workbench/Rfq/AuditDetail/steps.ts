import {PublicApi} from '@/api';
import type {DocumentStep} from '../../quotes/StepButtons';

/** What is done with a request on the page of that code. */
export const STEPS = {
  AddRfqDetail: {
    title: 'workbench.AddRfq',
    label: 'workbench.tijiaoxunjiadan',
    send: decision => PublicApi.postTransactionMobileInquiryListSubmit(decision),
    success: 'workbench.tijiaoxunjiadan_cg',
  },
  AuditRfqOneAuditDetail: {
    title: 'workbench.daishenhexunjia',
    label: 'workbench.approve',
    send: decision => PublicApi.postTransactionMobileInquiryDocumentsReview(decision),
    success: 'workbench.shenheyijixun_cg',
    refusal: 'workbench.reject',
    refusesAs: 'AuditRfqOne',
  },
  AuditRfqTwoAuditDetail: {
    title: 'workbench.daishenhexunjia2',
    label: 'workbench.approve',
    send: decision => PublicApi.postTransactionMobileInquiryDocumentsReviewTwo(decision),
    success: 'workbench.shenheerjixun_cg',
    refusal: 'workbench.reject',
    refusesAs: 'AuditRfqTwo',
  },
  SubmitRfqAuditDetail: {
    title: 'workbench.SubmitRfq',
    label: 'workbench.tijiaoxunjiadan',
    send: decision => PublicApi.postTransactionMobileInquirySubmit(decision),
    success: 'workbench.tijiaoxunjiadan_cg',
  },
} satisfies Record<string, DocumentStep>;
