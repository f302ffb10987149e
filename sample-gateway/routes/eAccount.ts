import type {Route} from '../route';

export const eAccountRoutes: Route[] = [];
