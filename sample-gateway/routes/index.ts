import type {Route} from '../route';
import {accountRoutes} from './account';
import {loginRoutes} from './login';
import {recoveryRoutes} from './recovery';
import {shareRoutes} from './share';
import {startRoutes} from './start';
import {templateRoutes} from './templates';

/** Every endpoint that the gateway knows. A feature lists its own in a file beside this one. */
export const routes: Route[] = [
  ...startRoutes,
  ...loginRoutes,
  ...recoveryRoutes,
  ...accountRoutes,
  ...shareRoutes,
  ...templateRoutes,
];
