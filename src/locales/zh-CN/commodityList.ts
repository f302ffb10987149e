export const commodityList = {
  'commodityList.price.toHigh': '价格从低到高',
  'commodityList.price.toLow': '价格从高到低',
  'commodityList.sell.toLow': '销量从高到低',
  'commodityList.ple.commodityName': '请输入商品名称',
  'commodityList.filter.sell': '销量',
  'commodityList.filter.price': '价格',
  'commodityList.filter.filter': '筛选',
  'commodityList.status.noData': '暂无数据',
  'commodityList.shop.classification': '商品分类',
};
