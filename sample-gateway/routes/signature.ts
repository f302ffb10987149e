import type {Route} from '../route';

export const signatureRoutes: Route[] = [];
