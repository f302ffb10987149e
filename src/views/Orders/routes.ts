import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type OrdersParams = {
  MycommodityList: object | undefined;
  MycommodityDetails: object | undefined;
  MycommodityDetailsLogistics: object | undefined;
  PayList: object | undefined;
  Feedback: object | undefined;
  AddOrder: object | undefined;
};

export const ordersRoutes: RouteEntry<OrdersParams>[] = [
  {code: 'MycommodityList', component: UnbuiltPage},
  {code: 'MycommodityDetails', component: UnbuiltPage},
  {code: 'MycommodityDetailsLogistics', component: UnbuiltPage},
  {code: 'PayList', component: UnbuiltPage},
  {code: 'Feedback', component: UnbuiltPage},
  {code: 'AddOrder', component: UnbuiltPage},
];
