import type {commodityList as model} from '../zh-CN/commodityList';

export const commodityList: Record<keyof typeof model, string> = {
  'commodityList.price.toHigh': '낮은 가격에서 높은 가격',
  'commodityList.price.toLow': '높은 가격에서 낮은 가격',
  'commodityList.sell.toLow': '높은 곳에서 낮은 곳으로의 판매',
  'commodityList.ple.commodityName': '제품 이름을 입력하세요',
  'commodityList.filter.sell': '판매',
  'commodityList.filter.price': '가격',
  'commodityList.filter.filter': '필터',
  'commodityList.status.noData': '아직 데이터 없음',
  'commodityList.shop.classification': '상품 분류',
};
