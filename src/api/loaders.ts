export type Loaders = {
  marketing: () => Promise<typeof import('./marketing')>;
  transaction: () => Promise<typeof import('./transaction')>;
  report: () => Promise<typeof import('./report')>;
  pay: () => Promise<typeof import('./pay')>;
  settle: () => Promise<typeof import('./settle')>;
  afterSale: () => Promise<typeof import('./afterSale')>;
  member: () => Promise<typeof import('./member')>;
  template: () => Promise<typeof import('./template')>;
  order: () => Promise<typeof import('./order')>;
  manage: () => Promise<typeof import('./manage')>;
  product: () => Promise<typeof import('./product')>;
  search: () => Promise<typeof import('./search')>;
  logistics: () => Promise<typeof import('./logistics')>;
  support: () => Promise<typeof import('./support')>;
};

/** On the phone every service is part of the app's one file, and runs when it is first needed. */
export const loaders: Loaders = {
  marketing: async () => require('./marketing'),
  transaction: async () => require('./transaction'),
  report: async () => require('./report'),
  pay: async () => require('./pay'),
  settle: async () => require('./settle'),
  afterSale: async () => require('./afterSale'),
  member: async () => require('./member'),
  template: async () => require('./template'),
  order: async () => require('./order'),
  manage: async () => require('./manage'),
  product: async () => require('./product'),
  search: async () => require('./search'),
  logistics: async () => require('./logistics'),
  support: async () => require('./support'),
};
