import type {router as model} from '../zh-CN/router';

export const router: Record<keyof typeof model, string> = {
  'router.zaianyicitui': '응용 프로그램을 종료하려면 다시 누르십시오',
  'router.huanjifen': '교환 포인트',
  'router.kefu': '고객 서비스',
  'router.shouye': '홈',
  'router.wode': '내',
  'router.fenlei': '분류',
  'router.tuijian': '권장',
  'router.dianpuhuiyuan': '가게 회원',
};
