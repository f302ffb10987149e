import type {commodityList as model} from '../zh-CN/commodityList';

export const commodityList: Record<keyof typeof model, string> = {
  'commodityList.price.toHigh': 'Price: low to high',
  'commodityList.price.toLow': 'Price: high to low',
  'commodityList.sell.toLow': 'Sales: high to low',
  'commodityList.ple.commodityName': 'Product name',
  'commodityList.filter.sell': 'Sales',
  'commodityList.filter.price': 'Price',
  'commodityList.filter.filter': 'Filter',
  'commodityList.status.noData': 'No results',
  'commodityList.shop.classification': 'Product categories',
};
