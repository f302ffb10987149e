export const recentDeal = {
  'recentDeal.newsTagText': '最新',
  'recentDeal.title': '最近成交',
  'recentDeal.listEmptyComponent': '暂无数据',
};
