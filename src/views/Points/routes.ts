import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type PointsParams = {
  IntegralMall: object | undefined;
  IngralCommodityList: object | undefined;
  ShopPointExchangeDetail: object | undefined;
  MyIntegral: object | undefined;
  IntegralDetail: object | undefined;
  IntegralOrder: object | undefined;
};

export const pointsRoutes: RouteEntry<PointsParams>[] = [
  {code: 'IntegralMall', component: UnbuiltPage},
  {code: 'IngralCommodityList', component: UnbuiltPage},
  {code: 'ShopPointExchangeDetail', component: UnbuiltPage},
  {code: 'MyIntegral', component: UnbuiltPage},
  {code: 'IntegralDetail', component: UnbuiltPage},
  {code: 'IntegralOrder', component: UnbuiltPage},
];
