import type {Route} from '../route';

export const shopFinderRoutes: Route[] = [];
