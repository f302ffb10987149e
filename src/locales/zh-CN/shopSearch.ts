export const shopSearch = {
  'shopSearch.remenpaihang': '热门排行',
  'shopSearch.chengjiao': '成交',
  'shopSearch.zhengzaijiazai': '正在加载',
  'shopSearch.meiyougengduola': '没有更多啦',
  'shopSearch.jiagecongdidaogao': '价格从低到高',
  'shopSearch.jiageconggaodaodi': '价格从高到低',
  'shopSearch.xiaoliangconggaodaodi': '销量从高到低',
  'shopSearch.xinyongconggaodaodi': '信用从高到低',
  'shopSearch.shaixuan': '筛选',
  'shopSearch.zanwushuju': '暂无数据',
  'shopSearch.jiage': '价格',
  'shopSearch.xiaoliang': '销量',
};
