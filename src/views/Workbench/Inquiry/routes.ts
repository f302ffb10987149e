import {page, type RouteEntry} from '@/services/route';
import type {DocumentParams} from '../documentParams';

/** Where a document can be turned down: at its two audits, a quotation also when submitted and when answered. */
export type RequestRejection = 'ONE' | 'TWO';
export type QuotationRejection = RequestRejection | 'WAIT' | 'SUBMIT';

/** Requests and quotations as the buyer opens them from "Mine"; the workbench has its own pages in `Rfq` and `Quotation`. */
export type InquiryParams = {
  /** `PAGE` names the step whose tab is shown first. */
  InquiryListLayout: {keyword?: string; PAGE?: RequestRejection} | undefined;
  InquiryQuotationList: {keyword?: string; PAGE?: QuotationRejection} | undefined;
  /** `PAGE` says which step can be taken on the page. */
  InquiryDetailLayout: DocumentParams & {PAGE: 'PREVIEW' | 'SUBMIT' | RequestRejection};
  /** "GROWTH" makes an order from the quotation. */
  InquiryQuotationDetail: DocumentParams & {PAGE: 'PREVIEW' | 'GROWTH' | QuotationRejection};
};

const list = page(() => import('./InquiryList'));

export const inquiryRoutes: RouteEntry<InquiryParams>[] = [
  {code: 'InquiryListLayout', component: list},
  {code: 'InquiryQuotationList', component: list},
  {code: 'InquiryDetailLayout', component: page(() => import('./InquiryRequest')), needs: ['id', 'PAGE']},
  {
    code: 'InquiryQuotationDetail',
    component: page(() => import('./InquiryQuotation')),
    needs: ['id', 'PAGE'],
  },
];
