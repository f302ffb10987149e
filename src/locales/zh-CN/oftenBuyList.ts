export const oftenBuyList = {
  'oftenBuyList.shelf': '商品已下架',
  'oftenBuyList.success-add': '已成功添加到进货单',
  'oftenBuyList.inquiry': '立即询价',
  'oftenBuyList.purchase': '常购清单',
  'oftenBuyList.product-name-input': '请输入商品名称',
  'oftenBuyList.un-has-more': '没有更多啦',
  'oftenBuyList.purchased': '已购',
  'oftenBuyList.second': '次',
  'oftenBuyList.yixiajia': '已下架',
  'oftenBuyList.add': '加入进货单',
};
