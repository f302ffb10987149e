import type {Route} from '../route';

export const paymentRoutes: Route[] = [];
