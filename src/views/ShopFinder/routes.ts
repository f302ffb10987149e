import type {ShowCaseEntry} from '@/api/types/template';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type ShopFinderParams = {
  FindShop: undefined;
  PopularShop: undefined;
  /** An entry of the showcase on a mall's home page. */
  ShowCase: ShowCaseEntry;
  RecentDeal: undefined;
};

export const shopFinderRoutes: RouteEntry<ShopFinderParams>[] = [
  {code: 'FindShop', component: UnbuiltPage},
  {code: 'PopularShop', component: UnbuiltPage},
  {code: 'ShowCase', component: UnbuiltPage},
  {code: 'RecentDeal', component: UnbuiltPage},
];
