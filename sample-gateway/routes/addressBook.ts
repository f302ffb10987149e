import type {Route} from '../route';

export const addressBookRoutes: Route[] = [];
