export const search = {
  'search.title.home': '首页',
  'search.btn.search_shop': '搜索店铺',
  'search.shop.find': '找店铺',
  'search.btn.text': '搜索',
  'search.btn.placeholder': '请输入商品名称',
  'search.history': '搜索历史',
  'search.history.clear': '清除历史',
  'search.tabs.classification': '分类',
  'search.tabs.brand': '品牌',
  'search.tabs.brandSelection': '精选品牌',
  'search.brand.recommend': '推荐品牌',
  'search.shouye': '首页',
};
