import type {news as model} from '../zh-CN/news';

export const news: Record<keyof typeof model, string> = {
  'news.title.title': '산업 뉴스',
  'news.detail._': '정보 세부정보',
  'news.other.people_look': '사람들이 봤어요',
  'news.collect.successCancel': '수집 취소 성공',
  'news.collect.success': '수집 성공',
  'news.load.ing': '로드 중',
  'news.other.browse': '찾아보기',
  'news.other.no_more': '더 이상은~',
  'news.other.no_now': '아직 데이터 없음',
};
