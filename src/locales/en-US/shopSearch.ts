import type {shopSearch as model} from '../zh-CN/shopSearch';

export const shopSearch: Record<keyof typeof model, string> = {
  'shopSearch.remenpaihang': 'Top ranking',
  'shopSearch.chengjiao': 'Deal',
  'shopSearch.zhengzaijiazai': 'Loading',
  'shopSearch.meiyougengduola': 'No more',
  'shopSearch.jiagecongdidaogao': 'Price from low to high',
  'shopSearch.jiageconggaodaodi': 'Price from high to low',
  'shopSearch.xiaoliangconggaodaodi': 'Sales from high to low',
  'shopSearch.xinyongconggaodaodi': 'Credit from high to low',
  'shopSearch.shaixuan': 'Filter',
  'shopSearch.zanwushuju': 'No data yet',
  'shopSearch.jiage': 'Price',
  'shopSearch.xiaoliang': 'Sales',
};
