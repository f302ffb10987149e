import type {recentDeal as model} from '../zh-CN/recentDeal';

export const recentDeal: Record<keyof typeof model, string> = {
  'recentDeal.newsTagText': 'Latest',
  'recentDeal.title': 'Recently sold',
  'recentDeal.listEmptyComponent': 'No data yet',
};
