import type {myCardBag as model} from '../zh-CN/myCardBag';

export const myCardBag: Record<keyof typeof model, string> = {
  'myCardBag.word.cardPackage': '카드 지갑',
  'myCardBag.word.title': '로그인 후 확인하세요',
  'myCardBag.word.login': '로그인',
  'myCardBag.word.back': '뒤로',
  'myCardBag.word.pointsAvailable': '사용 가능한 포인트',
  'myCardBag.word.cumulativeCashback': '누적 캐시백',
};
