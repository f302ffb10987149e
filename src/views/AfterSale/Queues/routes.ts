import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type AfterSaleQueuesParams = {
  RefundPrSubmit: object | undefined;
  RefundPrAddReturnInvoice: object | undefined;
  RefundPrAddLogistics: object | undefined;
  RefundPrSendOut: object | undefined;
  RefundPrConfirmBack: object | undefined;
  RefundPrFinished: object | undefined;
  ExchangePrSubmit: object | undefined;
  ExchangePrAddReturnInvoice: object | undefined;
  ExchangePrAddLogistics: object | undefined;
  ExchangePrSendOut: object | undefined;
  ExchangePrConfirmBack: object | undefined;
  ExchangePrFinished: object | undefined;
  RefundPrConfirmResult: object | undefined;
  ExchangePrAddGRN: object | undefined;
  ExchangePrReceived: object | undefined;
  RepairPrSubmit: object | undefined;
  RepairPrFinished: object | undefined;
};

export const afterSaleQueuesRoutes: RouteEntry<AfterSaleQueuesParams>[] = [
  {code: 'RefundPrSubmit', component: UnbuiltPage},
  {code: 'RefundPrAddReturnInvoice', component: UnbuiltPage},
  {code: 'RefundPrAddLogistics', component: UnbuiltPage},
  {code: 'RefundPrSendOut', component: UnbuiltPage},
  {code: 'RefundPrConfirmBack', component: UnbuiltPage},
  {code: 'RefundPrFinished', component: UnbuiltPage},
  {code: 'ExchangePrSubmit', component: UnbuiltPage},
  {code: 'ExchangePrAddReturnInvoice', component: UnbuiltPage},
  {code: 'ExchangePrAddLogistics', component: UnbuiltPage},
  {code: 'ExchangePrSendOut', component: UnbuiltPage},
  {code: 'ExchangePrConfirmBack', component: UnbuiltPage},
  {code: 'ExchangePrFinished', component: UnbuiltPage},
  {code: 'RefundPrConfirmResult', component: UnbuiltPage},
  {code: 'ExchangePrAddGRN', component: UnbuiltPage},
  {code: 'ExchangePrReceived', component: UnbuiltPage},
  {code: 'RepairPrSubmit', component: UnbuiltPage},
  {code: 'RepairPrFinished', component: UnbuiltPage},
];
