import type {Loaders} from './loaders';

/** In the browser each service is a file of its own, fetched when it is first needed. */
export const loaders: Loaders = {
  marketing: () => import('./marketing'),
  transaction: () => import('./transaction'),
  report: () => import('./report'),
  pay: () => import('./pay'),
  settle: () => import('./settle'),
  afterSale: () => import('./afterSale'),
  member: () => import('./member'),
  template: () => import('./template'),
  order: () => import('./order'),
  manage: () => import('./manage'),
  product: () => import('./product'),
  search: () => import('./search'),
  logistics: () => import('./logistics'),
  support: () => import('./support'),
};
