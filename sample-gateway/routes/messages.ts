import type {Route} from '../route';

export const messagesRoutes: Route[] = [];
