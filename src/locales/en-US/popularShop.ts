import type {popularShop as model} from '../zh-CN/popularShop';

export const popularShop: Record<keyof typeof model, string> = {
  // The gateway writes this word for a whole province: a page compares it
  'popularShop.all': 'All',
  'popularShop.name': 'popular shop',
  'popularShop.empty': 'No data yet',
  'popularShop.close': 'The shop is closed',
  'popularShop.integral': 'Point',
  'popularShop.alreadly-select': 'Select',
  'popularShop.select': 'Select',
};
