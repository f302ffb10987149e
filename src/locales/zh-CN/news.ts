export const news = {
  'news.title.title': '行业资讯',
  'news.detail._': '资讯详情',
  'news.other.people_look': '人看过',
  'news.collect.successCancel': '取消收藏成功',
  'news.collect.success': '收藏成功',
  'news.load.ing': '正在加载',
  'news.other.browse': '浏览',
  'news.other.no_more': '没有更多啦~',
  'news.other.no_now': '暂无数据',
};
