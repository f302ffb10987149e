export const selfMall = {
  'selfMall.components.brandList.title': '精选品牌',
  'selfMall.components.brandList.explain': '享专属优惠',
  'selfMall.components.fixHeader.keyword': '请输入商品名称或者品类',
  'selfMall.components.fixHeader.searchBtnText': '搜索',
  'selfMall.components.quickNav.integralMall': '积分商城',
  'selfMall.components.suggestProduct.item.footer.1': '已经到底啦～',
  'selfMall.components.suggestProduct.item.footer.2': '没有对应商品～',
};
