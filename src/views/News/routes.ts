import type {Digits} from '@/api/types/common';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type NewsParams = {
  NewTabar: undefined;
  Information: undefined;
  InformationDetail: {informationId: Digits};
  HistoryList: undefined;
  /** News of one third-level category; without it the page waits for a keyword. */
  SearchList: {thirdlyCategoryId?: Digits} | undefined;
};

export const newsRoutes: RouteEntry<NewsParams>[] = [
  {code: 'NewTabar', component: UnbuiltPage},
  {code: 'Information', component: UnbuiltPage},
  {code: 'InformationDetail', component: UnbuiltPage},
  {code: 'HistoryList', component: UnbuiltPage},
  {code: 'SearchList', component: UnbuiltPage},
];
