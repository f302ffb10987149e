import type {shopSearch as model} from '../zh-CN/shopSearch';

export const shopSearch: Record<keyof typeof model, string> = {
  'shopSearch.remenpaihang': '최상위 순위',
  'shopSearch.chengjiao': '거래',
  'shopSearch.zhengzaijiazai': '로드 중',
  'shopSearch.meiyougengduola': '더 이상',
  'shopSearch.jiagecongdidaogao': '낮은 가격부터 높은 가격',
  'shopSearch.jiageconggaodaodi': '높은 가격에서 낮은 가격',
  'shopSearch.xiaoliangconggaodaodi': '매출이 높은 곳에서 낮은 곳으로',
  'shopSearch.xinyongconggaodaodi': '신용이 높은 곳에서 낮은 곳으로',
  'shopSearch.shaixuan': '필터',
  'shopSearch.zanwushuju': '아직 데이터가 없습니다',
  'shopSearch.jiage': '가격',
  'shopSearch.xiaoliang': '판매',
};
