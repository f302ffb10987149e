import type {selfMall as model} from '../zh-CN/selfMall';

export const selfMall: Record<keyof typeof model, string> = {
  'selfMall.components.brandList.title': '엄선 브랜드',
  'selfMall.components.brandList.explain': '전용 혜택',
  'selfMall.components.fixHeader.keyword': '상품명 또는 카테고리를 입력하세요',
  'selfMall.components.fixHeader.searchBtnText': '검색',
  'selfMall.components.quickNav.integralMall': '포인트 몰',
  'selfMall.components.suggestProduct.item.footer.1': '마지막입니다～',
  'selfMall.components.suggestProduct.item.footer.2': '해당 상품이 없습니다～',
};
