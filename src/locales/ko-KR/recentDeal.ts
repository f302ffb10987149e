import type {recentDeal as model} from '../zh-CN/recentDeal';

export const recentDeal: Record<keyof typeof model, string> = {
  'recentDeal.newsTagText': '최신',
  'recentDeal.title': '최근 판매',
  'recentDeal.listEmptyComponent': '아직 데이터가 없습니다',
};
