import type {Route} from '../route';

export const purchaseOrdersRoutes: Route[] = [];
