import type {Route} from '../route';

export const afterSaleRoutes: Route[] = [];
