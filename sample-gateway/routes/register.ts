import type {Route} from '../route';

export const registerRoutes: Route[] = [];
