import type {Route} from '../route';

export const checkoutRoutes: Route[] = [];
