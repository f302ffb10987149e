import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type ShopFinderParams = {
  FindShop: object | undefined;
  PopularShop: object | undefined;
  ShowCase: object | undefined;
  RecentDeal: object | undefined;
};

export const shopFinderRoutes: RouteEntry<ShopFinderParams>[] = [
  {code: 'FindShop', component: UnbuiltPage},
  {code: 'PopularShop', component: UnbuiltPage},
  {code: 'ShowCase', component: UnbuiltPage},
  {code: 'RecentDeal', component: UnbuiltPage},
];
