import type {Route} from '../route';

export const fundsRoutes: Route[] = [];
