import type {Route} from '../route';

export const mineRoutes: Route[] = [];
