import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';

export type NewsParams = {
  NewTabar: undefined;
  Information: undefined;
  InformationDetail: {informationId: Digits};
  HistoryList: undefined;
  /** News of one third-level category; without it the page waits for a keyword. */
  SearchList: {thirdlyCategoryId?: Digits} | undefined;
};

export const newsRoutes: RouteEntry<NewsParams>[] = [
  {code: 'NewTabar', component: page(() => import('./NewTabar'))},
  {code: 'Information', component: page(() => import('./Information'))},
  {code: 'InformationDetail', component: page(() => import('./InformationDetail')), needs: ['informationId']},
  {code: 'HistoryList', component: page(() => import('./HistoryList'))},
  {code: 'SearchList', component: page(() => import('./SearchList'))},
];
