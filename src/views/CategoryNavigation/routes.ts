import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';

export type CategoryNavigationParams = {
  /** `id`: the template that lays the page out; `categoryId`: the category to open, else the first one. */
  CategoryNavigation: {id?: Digits; categoryId?: Digits};
};

export const categoryNavigationRoutes: RouteEntry<CategoryNavigationParams>[] = [
  {
    code: 'CategoryNavigation',
    component: page(() => import('./CategoryNavigation')),
    navigateOptions: {headerShown: false},
  },
];
