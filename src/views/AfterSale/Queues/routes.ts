import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

type ReturnStep = 'Submit' | 'AddReturnInvoice' | 'AddLogistics' | 'SendOut' | 'ConfirmBack' | 'Finished';

/** The steps of an application, each by the code of the queue that waits for it. */
export type QueueCode =
  | `RefundPr${ReturnStep | 'ConfirmResult'}`
  | `ExchangePr${ReturnStep | 'AddGRN' | 'Received'}`
  | `RepairPr${'Submit' | 'Finished'}`;

/** A queue reads no parameters, but new ones, even empty, make it load anew. */
export type AfterSaleQueuesParams = Record<QueueCode, Record<string, never> | undefined>;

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
