import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type RegisterParams = {
  Register: undefined;
  Identity: undefined;
  Business: undefined;
  Store: undefined;
  Complete: undefined;
};

export const registerRoutes: RouteEntry<RegisterParams>[] = [
  {code: 'Register', component: UnbuiltPage},
  {code: 'Identity', component: UnbuiltPage},
  {code: 'Business', component: UnbuiltPage},
  {code: 'Store', component: UnbuiltPage},
  {code: 'Complete', component: UnbuiltPage},
];
