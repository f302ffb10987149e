import type {DeliveryBatch} from '@/api/types/afterSale';
import {page, type Refreshing, type RouteEntry} from '@/services/route';

/** Batches that the opener knows already, from either kind of application. */
export type KnownBatches = {
  data: DeliveryBatch[];
  type?: 'refund' | 'exchange';
  roleType?: 'sender' | 'addressee';
};

export type AfterSaleBatchesParams = {
  RefundDeliveryDetails: {returnId: number} | KnownBatches;
  /** The goods that go back, and those that come in their place. */
  ExchangeRefundDeliveryDetails: {replaceId: number};
  ExchangeReceivedDetails: {replaceId: number};
  RefundSendOut: Refreshing & {returnId: number};
  RefundConfirmBack: Refreshing & {returnId: number};
  ExchangeSendOut: Refreshing & {replaceId: number};
  ExchangeConfirmBack: Refreshing & {replaceId: number};
  ExchangeReceived: Refreshing & {replaceId: number};
};

const batches = page(() => import('.'));

export const afterSaleBatchesRoutes: RouteEntry<AfterSaleBatchesParams>[] = [
  {code: 'RefundDeliveryDetails', component: batches},
  {code: 'ExchangeRefundDeliveryDetails', component: batches, needs: ['replaceId']},
  {code: 'ExchangeReceivedDetails', component: batches, needs: ['replaceId']},
  {code: 'RefundSendOut', component: batches, needs: ['returnId']},
  {code: 'RefundConfirmBack', component: batches, needs: ['returnId']},
  {code: 'ExchangeSendOut', component: batches, needs: ['replaceId']},
  {code: 'ExchangeConfirmBack', component: batches, needs: ['replaceId']},
  {code: 'ExchangeReceived', component: batches, needs: ['replaceId']},
];
