import type {commodityList as model} from '../zh-CN/commodityList';

export const commodityList: Record<keyof typeof model, string> = {
  'commodityList.price.toHigh': '낮은 가격순',
  'commodityList.price.toLow': '높은 가격순',
  'commodityList.sell.toLow': '판매량 많은 순',
  'commodityList.ple.commodityName': '상품명을 입력하세요',
  'commodityList.filter.sell': '판매량',
  'commodityList.filter.price': '가격',
  'commodityList.filter.filter': '필터',
  'commodityList.status.noData': '검색 결과가 없습니다',
  'commodityList.shop.classification': '상품 분류',
};
