import type {oftenBuyList as model} from '../zh-CN/oftenBuyList';

export const oftenBuyList: Record<keyof typeof model, string> = {
  'oftenBuyList.shelf': '판매 종료된 상품입니다',
  'oftenBuyList.success-add': '구매 목록에 담았습니다',
  'oftenBuyList.inquiry': '견적 문의',
  'oftenBuyList.purchase': '자주 구매 목록',
  'oftenBuyList.product-name-input': '상품명을 입력하세요',
  'oftenBuyList.un-has-more': '더 이상 없습니다',
  'oftenBuyList.purchased': '구매',
  'oftenBuyList.second': '회',
  'oftenBuyList.yixiajia': '판매 종료',
  'oftenBuyList.add': '목록에 담기',
};
