import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type AfterSaleRefundsParams = {
  RefundConfirmResult: object | undefined;
  RefundConfirmTransferred: object | undefined;
  RefundInfo: object | undefined;
  CheckVoucher: object | undefined;
};

export const afterSaleRefundsRoutes: RouteEntry<AfterSaleRefundsParams>[] = [
  {code: 'RefundConfirmResult', component: UnbuiltPage},
  {code: 'RefundConfirmTransferred', component: UnbuiltPage},
  {code: 'RefundInfo', component: UnbuiltPage},
  {code: 'CheckVoucher', component: UnbuiltPage},
];
