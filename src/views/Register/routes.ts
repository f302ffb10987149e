import {page, type RouteEntry} from '@/services/route';

export type RegisterParams = {
  Register: undefined;
  Identity: undefined;
  Business: undefined;
  Store: undefined;
  Complete: undefined;
};

export const registerRoutes: RouteEntry<RegisterParams>[] = [
  {code: 'Register', component: page(() => import('./Register'))},
  {code: 'Identity', component: page(() => import('./Identity'))},
  {code: 'Business', component: page(() => import('./Business'))},
  {code: 'Store', component: page(() => import('./Store'))},
  {code: 'Complete', component: page(() => import('./Complete'))},
];
