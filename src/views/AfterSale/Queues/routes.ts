import {page, type RouteEntry} from '@/services/route';

type ReturnStep = 'Submit' | 'AddReturnInvoice' | 'AddLogistics' | 'SendOut' | 'ConfirmBack' | 'Finished';

/** The steps of an application, each by the code of the queue that waits for it. */
export type QueueCode =
  | `RefundPr${ReturnStep | 'ConfirmResult'}`
  | `ExchangePr${ReturnStep | 'AddGRN' | 'Received'}`
  | `RepairPr${'Submit' | 'Finished'}`;

/** A queue reads no parameters, but new ones, even empty, make it load anew. */
export type AfterSaleQueuesParams = Record<QueueCode, Record<string, never> | undefined>;

const queue = page(() => import('.'));

export const afterSaleQueuesRoutes: RouteEntry<AfterSaleQueuesParams>[] = [
  {code: 'RefundPrSubmit', component: queue},
  {code: 'RefundPrAddReturnInvoice', component: queue},
  {code: 'RefundPrAddLogistics', component: queue},
  {code: 'RefundPrSendOut', component: queue},
  {code: 'RefundPrConfirmBack', component: queue},
  {code: 'RefundPrFinished', component: queue},
  {code: 'ExchangePrSubmit', component: queue},
  {code: 'ExchangePrAddReturnInvoice', component: queue},
  {code: 'ExchangePrAddLogistics', component: queue},
  {code: 'ExchangePrSendOut', component: queue},
  {code: 'ExchangePrConfirmBack', component: queue},
  {code: 'ExchangePrFinished', component: queue},
  {code: 'RefundPrConfirmResult', component: queue},
  {code: 'ExchangePrAddGRN', component: queue},
  {code: 'ExchangePrReceived', component: queue},
  {code: 'RepairPrSubmit', component: queue},
  {code: 'RepairPrFinished', component: queue},
];
