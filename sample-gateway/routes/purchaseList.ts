import type {Route} from '../route';

export const purchaseListRoutes: Route[] = [];
