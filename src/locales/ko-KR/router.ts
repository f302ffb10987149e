import type {router as model} from '../zh-CN/router';

export const router: Record<keyof typeof model, string> = {
  'router.zaianyicitui': '뒤로 버튼을 한 번 더 누르면 앱이 종료됩니다',
  'router.huanjifen': '포인트 교환',
  'router.kefu': '고객 서비스',
  'router.shouye': '홈',
  'router.wode': '마이',
  'router.fenlei': '분류',
  'router.tuijian': '추천',
  'router.dianpuhuiyuan': '상점 회원',
};
