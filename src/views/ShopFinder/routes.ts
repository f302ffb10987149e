import type {ShowCaseEntry} from '@/api/types/template';
import {page, type RouteEntry} from '@/services/route';

export type ShopFinderParams = {
  FindShop: undefined;
  PopularShop: undefined;
  /** An entry of the showcase on a mall's home page. */
  ShowCase: ShowCaseEntry;
  RecentDeal: undefined;
};

export const shopFinderRoutes: RouteEntry<ShopFinderParams>[] = [
  {code: 'FindShop', component: page(() => import('./FindShop'))},
  {code: 'PopularShop', component: page(() => import('./PopularShop'))},
  {code: 'ShowCase', component: page(() => import('./ShowCase'))},
  {code: 'RecentDeal', component: page(() => import('./RecentDeal'))},
];
