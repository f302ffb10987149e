import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';

export type PurchaseListParams = {
  /**
   * Goods to tick at the start: `routerShopId` is a store's id, `routerSkuId` holds SKU ids joined with "_".
   * Both are needed.
   */
  Purchase: {routerShopId?: Digits; routerSkuId?: Digits} | undefined;
};

export const purchaseListRoutes: RouteEntry<PurchaseListParams>[] = [
  {code: 'Purchase', component: page(() => import('.'))},
];
