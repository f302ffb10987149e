import type {Route} from '../route';

export const quotationsRoutes: Route[] = [];
