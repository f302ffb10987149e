import type {findShop as model} from '../zh-CN/findShop';

export const findShop: Record<keyof typeof model, string> = {
  'findShop.shop.new_': 'New shops',
  'findShop.shop.Popularity': 'Popular shops',
  'findShop.all.all': 'All',
  'findShop.load.ing': 'Loading',
  'findShop.more.no': 'No more',
  'findShop.credit.credit': 'Reputation',
  'findShop.address.send': 'Ships from',
  'findShop.info.now_no': 'No results',
  'findShop.btn.off': 'Cancel',
  'findShop.address.sel': 'Select area',
  'findShop.Unlimited.Unlimited': 'Any',
  'findShop.credit.low': 'Reputation: high to low',
  'findShop.credit.to_high': 'Reputation: low to high',
};
