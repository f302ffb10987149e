import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type NewsParams = {
  NewTabar: object | undefined;
  Information: object | undefined;
  InformationDetail: object | undefined;
  HistoryList: object | undefined;
  SearchList: object | undefined;
};

export const newsRoutes: RouteEntry<NewsParams>[] = [
  {code: 'NewTabar', component: UnbuiltPage},
  {code: 'Information', component: UnbuiltPage},
  {code: 'InformationDetail', component: UnbuiltPage},
  {code: 'HistoryList', component: UnbuiltPage},
  {code: 'SearchList', component: UnbuiltPage},
];
