import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';
import {type InquiryParams, inquiryRoutes} from './Inquiry/routes';
import {type PurchaseOrderParams, purchaseOrderRoutes} from './PurchaseOrder/routes';
import {type QuotationParams, quotationRoutes} from './Quotation/routes';
import {type RfqParams, rfqRoutes} from './Rfq/routes';

type WorkbenchOwnParams = {
  ListBox: object | undefined;
  workBenchSettings: object | undefined;
  MyUseSetting: object | undefined;
  AuditPage: object | undefined;
  AuditLayout: object | undefined;
  AuditInquiryQuotatioLayout: object | undefined;
  StatusLayout: object | undefined;
  StatusInquiryQuotatioLayout: object | undefined;
};

export type WorkbenchParams = WorkbenchOwnParams &
  InquiryParams &
  PurchaseOrderParams &
  QuotationParams &
  RfqParams;

const ownRoutes: RouteEntry<WorkbenchOwnParams>[] = [
  {code: 'ListBox', component: UnbuiltPage},
  {code: 'workBenchSettings', component: UnbuiltPage},
  {code: 'MyUseSetting', component: UnbuiltPage},
  {code: 'AuditPage', component: UnbuiltPage},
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
