import type {Route} from '../route';
import {accountRoutes} from './account';
import {activityRoutes} from './activities';
import {developerRoutes} from './developer';
import {goodsRoutes} from './goods';
import {homeRoutes} from './homes';
import {loginRoutes} from './login';
import {newsRoutes} from './news';
import {recoveryRoutes} from './recovery';
import {shareRoutes} from './share';
import {startRoutes} from './start';

/** Every endpoint that the gateway knows. A feature lists its own in a file beside this one. */
export const routes: Route[] = [
  ...startRoutes,
  ...loginRoutes,
  ...recoveryRoutes,
  ...accountRoutes,
  ...shareRoutes,
  ...homeRoutes,
  ...goodsRoutes,
  ...activityRoutes,
  ...newsRoutes,
  ...developerRoutes,
];
