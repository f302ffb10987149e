import type {Route} from '../route';

export const workbenchRoutes: Route[] = [];
