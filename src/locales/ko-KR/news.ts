import type {news as model} from '../zh-CN/news';

export const news: Record<keyof typeof model, string> = {
  'news.title.title': '산업 뉴스',
  'news.detail._': '뉴스 상세',
  'news.other.people_look': '회 조회',
  'news.collect.successCancel': '찜을 해제했습니다',
  'news.collect.success': '찜했습니다',
  'news.load.ing': '로드 중',
  'news.other.browse': '회 조회',
  'news.other.no_more': '더 이상 없습니다~',
  'news.other.no_now': '아직 데이터 없음',
};
