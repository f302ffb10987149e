import type {RefundBatch} from '@/api/types/afterSale';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {Refreshing, RouteEntry} from '@/services/route';

/** The refunds of one goods line. */
type RefundsOfLine = {data: RefundBatch[]};

export type AfterSaleRefundsParams = {
  RefundConfirmResult: Refreshing & {returnId: number};
  RefundConfirmTransferred: Refreshing & RefundsOfLine;
  RefundInfo: RefundsOfLine;
  /** Shows what proves one refund. */
  CheckVoucher: {data: {proveUrl: string}[]};
};

export const afterSaleRefundsRoutes: RouteEntry<AfterSaleRefundsParams>[] = [
  {code: 'RefundConfirmResult', component: UnbuiltPage},
  {code: 'RefundConfirmTransferred', component: UnbuiltPage},
  {code: 'RefundInfo', component: UnbuiltPage},
  {code: 'CheckVoucher', component: UnbuiltPage},
];
