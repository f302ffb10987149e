import type {Route} from '../route';

export const securityRoutes: Route[] = [];
