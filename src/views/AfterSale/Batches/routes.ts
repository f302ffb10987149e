import type {DeliveryBatch} from '@/api/types/afterSale';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {Refreshing, RouteEntry} from '@/services/route';

/** Batches that the opener knows already, from either kind of application. */
type KnownBatches = {data: DeliveryBatch[]; type?: 'refund' | 'exchange'; roleType?: 'sender' | 'addressee'};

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

export const afterSaleBatchesRoutes: RouteEntry<AfterSaleBatchesParams>[] = [
  {code: 'RefundDeliveryDetails', component: UnbuiltPage},
  {code: 'ExchangeRefundDeliveryDetails', component: UnbuiltPage},
  {code: 'ExchangeReceivedDetails', component: UnbuiltPage},
  {code: 'RefundSendOut', component: UnbuiltPage},
  {code: 'RefundConfirmBack', component: UnbuiltPage},
  {code: 'ExchangeSendOut', component: UnbuiltPage},
  {code: 'ExchangeConfirmBack', component: UnbuiltPage},
  {code: 'ExchangeReceived', component: UnbuiltPage},
];
