/** Each service's code loads when it is first needed; in the browser from a file of its own. */
export const loaders = {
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
