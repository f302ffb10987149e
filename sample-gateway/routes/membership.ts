import type {Route} from '../route';

export const membershipRoutes: Route[] = [];
