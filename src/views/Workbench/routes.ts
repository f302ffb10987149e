import type {InquiryRecord, QuotationRecord} from '@/api/types/inquiry';
import {UnbuiltPage} from '@/components/UnbuiltPage';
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

const ownRoutes: RouteEntry<WorkbenchOwnParams>[] = [
  {code: 'ListBox', component: page(() => import('./ListBox'))},
  {code: 'workBenchSettings', component: page(() => import('./WorkBenchSettings'))},
  {code: 'MyUseSetting', component: page(() => import('./MyUseSetting'))},
  {code: 'AuditPage', component: page(() => import('./AuditPage')), needs: ['id', 'type']},
  {code: 'AuditLayout', component: UnbuiltPage},
  {code: 'AuditInquiryQuotatioLayout', component: UnbuiltPage},
  {code: 'StatusLayout', component: UnbuiltPage},
  {code: 'StatusInquiryQuotatioLayout', component: UnbuiltPage},
];

export const workbenchRoutes = [
  ...ownRoutes,
  ...inquiryRoutes,
  ...purchaseOrderRoutes,
  ...quotationRoutes,
  ...rfqRoutes,
];
