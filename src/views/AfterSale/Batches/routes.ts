import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type AfterSaleBatchesParams = {
  RefundDeliveryDetails: object | undefined;
  ExchangeRefundDeliveryDetails: object | undefined;
  ExchangeReceivedDetails: object | undefined;
  RefundSendOut: object | undefined;
  RefundConfirmBack: object | undefined;
  ExchangeSendOut: object | undefined;
  ExchangeConfirmBack: object | undefined;
  ExchangeReceived: object | undefined;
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
