import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type MineParams = {
  Mine: object | undefined;
  Footprint: object | undefined;
  Collection: object | undefined;
  CardBag: object | undefined;
  Coupon: object | undefined;
  OftenBuyList: object | undefined;
  EvaluatingManage: object | undefined;
  Evaluating: object | undefined;
  HelpCenter: object | undefined;
};

export const mineRoutes: RouteEntry<MineParams>[] = [
  {code: 'Mine', component: UnbuiltPage},
  {code: 'Footprint', component: UnbuiltPage},
  {code: 'Collection', component: UnbuiltPage},
  {code: 'CardBag', component: UnbuiltPage},
  {code: 'Coupon', component: UnbuiltPage},
  {code: 'OftenBuyList', component: UnbuiltPage},
  {code: 'EvaluatingManage', component: UnbuiltPage},
  {code: 'Evaluating', component: UnbuiltPage},
  {code: 'HelpCenter', component: UnbuiltPage},
];
