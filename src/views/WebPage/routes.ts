import {page, type RouteEntry} from '@/services/route';

export type WebPageParams = {
  /** An address, or a notice of the gateway whose content is HTML. */
  WebViewInfo: {url?: string; contents?: {title?: string; content?: string}; hasLeft?: boolean};
  /** Follows a parcel by its tracking number. */
  KuaiDi100: {nu: string};
};

export const webPageRoutes: RouteEntry<WebPageParams>[] = [
  {code: 'KuaiDi100', component: page(() => import('./KuaiDi100')), needs: ['nu']},
  {code: 'WebViewInfo', component: page(() => import('./WebViewInfo'))},
];
