import type {findShop as model} from '../zh-CN/findShop';

export const findShop: Record<keyof typeof model, string> = {
  'findShop.shop.new_': '새 상점',
  'findShop.shop.Popularity': '인기 상점',
  'findShop.all.all': '모두',
  'findShop.load.ing': '로드 중',
  'findShop.more.no': '더 이상',
  'findShop.credit.credit': '크레딧',
  'findShop.address.send': '발송처',
  'findShop.info.now_no': '아직 데이터 없음',
  'findShop.btn.off': '취소',
  'findShop.address.sel': '지역 선택',
  'findShop.Unlimited.Unlimited': '무제한',
  'findShop.credit.low': '높은 신용에서 낮은 신용으로',
  'findShop.credit.to_high': '낮은 크레딧에서 높은 크레딧',
};
