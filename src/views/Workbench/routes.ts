import type {InquiryRecord, QuotationRecord} from '@/api/types/inquiry';
import {page, type RouteEntry} from '@/services/route';
import type {DocumentParams} from './documentParams';
import {
  type InquiryParams,
  inquiryRoutes,
  type QuotationRejection,
  type RequestRejection,
} from './Inquiry/routes';
import {type OrderStep, type PurchaseOrderParams, purchaseOrderRoutes} from './PurchaseOrder/routes';
import {type QuotationParams, type QuotationStep, quotationRoutes} from './Quotation/routes';
import {type RfqParams, type RfqStep, rfqRoutes} from './Rfq/routes';

/** The steps at which `AuditPage` turns a document down; it then leads back to the list of that code. */
export type RejectableStep =
  | Extract<OrderStep, 'WaitAuditOrderOne' | 'WaitAuditOrderTwo'>
  | Extract<RfqStep, 'AuditRfqOne' | 'AuditRfqTwo'>
  | QuotationStep;

type WorkbenchOwnParams = {
  ListBox: {active?: 'transaction' | 'afterService'} | undefined;
  workBenchSettings: undefined;
  MyUseSetting: undefined;
  AuditPage: DocumentParams & {type: RejectableStep};
  /** These two turn down a document that was opened from the lists of inquiries. */
  AuditLayout: DocumentParams & {PAGE: RequestRejection};
  AuditInquiryQuotatioLayout: DocumentParams & {PAGE: QuotationRejection};
  /** The record is spelt so. */
  StatusLayout: {dataSoucre: InquiryRecord};
  StatusInquiryQuotatioLayout: {dataSoucre: QuotationRecord};
};

export type WorkbenchParams = WorkbenchOwnParams &
  InquiryParams &
  PurchaseOrderParams &
  QuotationParams &
  RfqParams;

const inquiryRejection = page(() => import('./InquiryRejection'));
const inquiryStatus = page(() => import('./InquiryStatus'));

const ownRoutes: RouteEntry<WorkbenchOwnParams>[] = [
  {code: 'ListBox', component: page(() => import('./ListBox'))},
  {code: 'workBenchSettings', component: page(() => import('./WorkBenchSettings'))},
  {code: 'MyUseSetting', component: page(() => import('./MyUseSetting'))},
  {code: 'AuditPage', component: page(() => import('./AuditPage')), needs: ['id', 'type']},
  {code: 'AuditLayout', component: inquiryRejection, needs: ['id', 'PAGE']},
  {code: 'AuditInquiryQuotatioLayout', component: inquiryRejection, needs: ['id', 'PAGE']},
  {code: 'StatusLayout', component: inquiryStatus, needs: ['dataSoucre']},
  {code: 'StatusInquiryQuotatioLayout', component: inquiryStatus, needs: ['dataSoucre']},
];

export const workbenchRoutes = [
  ...ownRoutes,
  ...inquiryRoutes,
  ...purchaseOrderRoutes,
  ...quotationRoutes,
  ...rfqRoutes,
];
