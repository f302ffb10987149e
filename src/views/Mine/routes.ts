import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';

type CouponOwner = {memberId: Digits; roleId: Digits; isShop: true};

export type MineParams = {
  Mine: undefined;
  Footprint: undefined;
  /** The tab that shows first: goods, shops, news. */
  Collection: {mode?: '1' | '2' | '3'} | undefined;
  CardBag: undefined;
  /** The tab that shows first: unused, used, expired. `param` limits the coupons to those of one shop's owner. */
  Coupon: {mode?: '1' | '2' | '3'; param?: CouponOwner} | undefined;
  OftenBuyList: undefined;
  EvaluatingManage: undefined;
  /** `orderId` is the id of the order line to comment on. */
  Evaluating: {orderId: Digits; onRefresh?: () => void};
  HelpCenter: undefined;
};

export const mineRoutes: RouteEntry<MineParams>[] = [
  {code: 'Mine', component: page(() => import('./Mine'))},
  {code: 'Footprint', component: page(() => import('./Footprint'))},
  {code: 'Collection', component: page(() => import('./Collection'))},
  {code: 'CardBag', component: page(() => import('./CardBag'))},
  {code: 'Coupon', component: page(() => import('./Coupon'))},
  {code: 'OftenBuyList', component: page(() => import('./OftenBuyList'))},
  {code: 'EvaluatingManage', component: page(() => import('./EvaluatingManage'))},
  {code: 'Evaluating', component: page(() => import('./Evaluating')), needs: ['orderId']},
  {code: 'HelpCenter', component: page(() => import('./HelpCenter'))},
];
