import type {popularShop as model} from '../zh-CN/popularShop';

export const popularShop: Record<keyof typeof model, string> = {
  // The gateway writes this word for a whole province: a page compares it
  'popularShop.all': '전체',
  'popularShop.name': '인기 상점',
  'popularShop.empty': '아직 데이터가 없습니다',
  'popularShop.close': '문을 닫은 상점입니다',
  'popularShop.integral': '포인트',
  'popularShop.alreadly-select': '선택됨',
  'popularShop.select': '선택',
};
