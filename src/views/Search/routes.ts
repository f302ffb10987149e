import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type SearchParams = {
  SearchPage: object | undefined;
  ShopSearch: object | undefined;
  Classify: object | undefined;
};

export const searchRoutes: RouteEntry<SearchParams>[] = [
  {code: 'SearchPage', component: UnbuiltPage},
  {code: 'ShopSearch', component: UnbuiltPage},
  {code: 'Classify', component: UnbuiltPage},
];
