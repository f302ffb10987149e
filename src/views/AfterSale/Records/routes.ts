import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type AfterSaleRecordsParams = {
  RefundRecords: object | undefined;
  ExchangeRecords: object | undefined;
  RepairRecords: object | undefined;
  RefundDetails: object | undefined;
  ExchangeDetails: object | undefined;
  RepairDetails: object | undefined;
  RefundProductDetails: object | undefined;
  ExchangeProductDetails: object | undefined;
  RepairProductDetails: object | undefined;
  RefundAnalysis: object | undefined;
  ExchangeAnalysis: object | undefined;
  RefundDetailsList: object | undefined;
  VoucherList: object | undefined;
};

export const afterSaleRecordsRoutes: RouteEntry<AfterSaleRecordsParams>[] = [
  {code: 'RefundRecords', component: UnbuiltPage},
  {code: 'ExchangeRecords', component: UnbuiltPage},
  {code: 'RepairRecords', component: UnbuiltPage},
  {code: 'RefundDetails', component: UnbuiltPage},
  {code: 'ExchangeDetails', component: UnbuiltPage},
  {code: 'RepairDetails', component: UnbuiltPage},
  {code: 'RefundProductDetails', component: UnbuiltPage},
  {code: 'ExchangeProductDetails', component: UnbuiltPage},
  {code: 'RepairProductDetails', component: UnbuiltPage},
  {code: 'RefundAnalysis', component: UnbuiltPage},
  {code: 'ExchangeAnalysis', component: UnbuiltPage},
  {code: 'RefundDetailsList', component: UnbuiltPage},
  {code: 'VoucherList', component: UnbuiltPage},
];
