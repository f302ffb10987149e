import type {Digits} from '@/api/types/common';
import {page, type RouteEntry} from '@/services/route';

export type ActivityParams = {
  /** The activity page that the operator has laid out. */
  Activity: {id?: Digits};
};

export const activityRoutes: RouteEntry<ActivityParams>[] = [
  {
    code: 'Activity',
    component: page(() => import('./ActivityPage')),
    needs: ['id'],
    navigateOptions: {headerShown: false},
  },
];
