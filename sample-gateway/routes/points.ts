import type {Route} from '../route';

export const pointsRoutes: Route[] = [];
