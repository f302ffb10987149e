import type {RefundBatch} from '@/api/types/afterSale';
import {page, type Refreshing, type RouteEntry} from '@/services/route';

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
  {code: 'RefundConfirmResult', component: page(() => import('./RefundConfirmResult')), needs: ['returnId']},
  {
    code: 'RefundConfirmTransferred',
    component: page(() => import('./RefundConfirmTransferred')),
    needs: ['data'],
  },
  {code: 'RefundInfo', component: page(() => import('./RefundInfo')), needs: ['data']},
  {code: 'CheckVoucher', component: page(() => import('./CheckVoucher'))},
];
