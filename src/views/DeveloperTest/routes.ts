import {page, type RouteEntry} from '@/services/route';

export type DeveloperTestParams = {Test: undefined};

export const testRoutes: RouteEntry<DeveloperTestParams>[] = [
  {code: 'Test', component: page(() => import('./Test'))},
];
