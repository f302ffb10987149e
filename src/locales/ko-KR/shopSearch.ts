import type {shopSearch as model} from '../zh-CN/shopSearch';

export const shopSearch: Record<keyof typeof model, string> = {
  'shopSearch.remenpaihang': '인기 순위',
  'shopSearch.chengjiao': '판매',
  'shopSearch.zhengzaijiazai': '로드 중',
  'shopSearch.meiyougengduola': '더 이상 없습니다',
  'shopSearch.jiagecongdidaogao': '낮은 가격순',
  'shopSearch.jiageconggaodaodi': '높은 가격순',
  'shopSearch.xiaoliangconggaodaodi': '판매량 많은 순',
  'shopSearch.xinyongconggaodaodi': '신용도 높은 순',
  'shopSearch.shaixuan': '필터',
  'shopSearch.zanwushuju': '검색 결과가 없습니다',
  'shopSearch.jiage': '가격',
  'shopSearch.xiaoliang': '판매량',
};
