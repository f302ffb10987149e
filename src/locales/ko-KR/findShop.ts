import type {findShop as model} from '../zh-CN/findShop';

export const findShop: Record<keyof typeof model, string> = {
  'findShop.shop.new_': '새 상점',
  'findShop.shop.Popularity': '인기 상점',
  'findShop.all.all': '전체',
  'findShop.load.ing': '로드 중',
  'findShop.more.no': '더 이상 없습니다',
  'findShop.credit.credit': '신용도',
  'findShop.address.send': '발송지',
  'findShop.info.now_no': '검색 결과가 없습니다',
  'findShop.btn.off': '취소',
  'findShop.address.sel': '지역 선택',
  'findShop.Unlimited.Unlimited': '전체',
  'findShop.credit.low': '신용도 높은 순',
  'findShop.credit.to_high': '신용도 낮은 순',
};
