import type {Route} from '../route';

export const rfqRoutes: Route[] = [];
