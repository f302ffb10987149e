import type {Route} from '../route';

export const inquiriesRoutes: Route[] = [];
