import type {Route} from '../route';

export const shopRoutes: Route[] = [];
