import type {Route} from '../route';

export const productPageRoutes: Route[] = [];
