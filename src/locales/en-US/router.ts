import type {router as model} from '../zh-CN/router';

export const router: Record<keyof typeof model, string> = {
  'router.zaianyicitui': 'Press again to exit the application',
  'router.huanjifen': 'Exchange points',
  'router.kefu': 'Customer Service',
  'router.shouye': 'Home',
  'router.wode': 'My',
  'router.fenlei': 'Classification',
  'router.tuijian': 'Recommended',
  'router.dianpuhuiyuan': 'Shop member',
};
