import type {popularShop as model} from '../zh-CN/popularShop';

export const popularShop: Record<keyof typeof model, string> = {
  // The gateway writes this word for a whole province: a page compares it
  'popularShop.all': 'All',
  'popularShop.name': 'Popular shops',
  'popularShop.empty': 'No data yet',
  'popularShop.close': 'This shop is closed',
  'popularShop.integral': 'Points',
  'popularShop.alreadly-select': 'Selected',
  'popularShop.select': 'Select',
};
