import type {Route} from '../route';

export const warehouseRoutes: Route[] = [];
