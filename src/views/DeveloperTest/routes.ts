import {page, type RouteEntry} from '@/services/route';

export type DeveloperTestParams = {Test: undefined};

/** No page of the app opens `Test`. */
export const testRoutes: RouteEntry<DeveloperTestParams>[] = [
  {code: 'Test', component: page(() => import('./Test'))},
];
