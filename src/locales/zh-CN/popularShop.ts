export const popularShop = {
  // The gateway writes this word for a whole province: a page compares it
  'popularShop.all': '所有',
  'popularShop.name': '人气店铺',
  'popularShop.empty': '暂无数据',
  'popularShop.close': '店铺已关闭',
  'popularShop.integral': '积分',
  'popularShop.alreadly-select': '已选',
  'popularShop.select': '选择',
};
