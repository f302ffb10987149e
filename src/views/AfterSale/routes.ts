import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';
import {type AfterSaleBatchesParams, afterSaleBatchesRoutes} from './Batches/routes';
import {type AfterSaleQueuesParams, afterSaleQueuesRoutes} from './Queues/routes';
import {type AfterSaleRecordsParams, afterSaleRecordsRoutes} from './Records/routes';
import {type AfterSaleRefundsParams, afterSaleRefundsRoutes} from './Refunds/routes';

type AfterSaleOwnParams = {
  ApplyAs: object | undefined;
  RefundApply: object | undefined;
  ExchangeApply: object | undefined;
  RepairApply: object | undefined;
  RefundSubmitApply: object | undefined;
  ExchangeSubmitApply: object | undefined;
  RepairSubmitApply: object | undefined;
  RefundEditProducts: object | undefined;
  ExchangeEditProducts: object | undefined;
  RepairEditProducts: object | undefined;
  RefundSubmitFinished: object | undefined;
  ExchangeSubmitFinished: object | undefined;
  RepairSubmitFinished: object | undefined;
  RefundEditReturnmount: object | undefined;
};

export type AfterSaleParams = AfterSaleOwnParams &
  AfterSaleBatchesParams &
  AfterSaleQueuesParams &
  AfterSaleRecordsParams &
  AfterSaleRefundsParams;

const ownRoutes: RouteEntry<AfterSaleOwnParams>[] = [
  {code: 'ApplyAs', component: UnbuiltPage},
  {code: 'RefundApply', component: UnbuiltPage},
  {code: 'ExchangeApply', component: UnbuiltPage},
  {code: 'RepairApply', component: UnbuiltPage},
  {code: 'RefundSubmitApply', component: UnbuiltPage},
  {code: 'ExchangeSubmitApply', component: UnbuiltPage},
  {code: 'RepairSubmitApply', component: UnbuiltPage},
  {code: 'RefundEditProducts', component: UnbuiltPage},
  {code: 'ExchangeEditProducts', component: UnbuiltPage},
  {code: 'RepairEditProducts', component: UnbuiltPage},
  {code: 'RefundSubmitFinished', component: UnbuiltPage},
  {code: 'ExchangeSubmitFinished', component: UnbuiltPage},
  {code: 'RepairSubmitFinished', component: UnbuiltPage},
  {code: 'RefundEditReturnmount', component: UnbuiltPage},
];

export const afterSaleRoutes = [
  ...ownRoutes,
  ...afterSaleBatchesRoutes,
  ...afterSaleQueuesRoutes,
  ...afterSaleRecordsRoutes,
  ...afterSaleRefundsRoutes,
];
