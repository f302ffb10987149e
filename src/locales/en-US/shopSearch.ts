import type {shopSearch as model} from '../zh-CN/shopSearch';

export const shopSearch: Record<keyof typeof model, string> = {
  'shopSearch.remenpaihang': 'Bestsellers',
  'shopSearch.chengjiao': 'Sales',
  'shopSearch.zhengzaijiazai': 'Loading',
  'shopSearch.meiyougengduola': 'No more',
  'shopSearch.jiagecongdidaogao': 'Price: low to high',
  'shopSearch.jiageconggaodaodi': 'Price: high to low',
  'shopSearch.xiaoliangconggaodaodi': 'Sales: high to low',
  'shopSearch.xinyongconggaodaodi': 'Reputation: high to low',
  'shopSearch.shaixuan': 'Filter',
  'shopSearch.zanwushuju': 'No results',
  'shopSearch.jiage': 'Price',
  'shopSearch.xiaoliang': 'Sales',
};
