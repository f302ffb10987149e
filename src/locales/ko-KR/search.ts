import type {search as model} from '../zh-CN/search';

export const search: Record<keyof typeof model, string> = {
  'search.title.home': '홈',
  'search.btn.search_shop': '상점 검색',
  'search.shop.find': '상점 찾기',
  'search.btn.text': '검색',
  'search.btn.placeholder': '상품명을 입력하세요',
  'search.history': '검색 기록',
  'search.history.clear': '기록 지우기',
  'search.history.none': '검색한 단어가 여기에 표시됩니다',
  'search.tabs.classification': '분류',
  'search.tabs.brand': '브랜드',
  'search.tabs.brandSelection': '엄선 브랜드',
  'search.brand.recommend': '추천 브랜드',
  'search.shouye': '홈',
};
