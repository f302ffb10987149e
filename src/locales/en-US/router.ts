import type {router as model} from '../zh-CN/router';

export const router: Record<keyof typeof model, string> = {
  'router.zaianyicitui': 'Press back again to exit',
  'router.huanjifen': 'Points',
  'router.kefu': 'Customer service',
  'router.shouye': 'Home',
  'router.wode': 'Me',
  'router.fenlei': 'Categories',
  'router.tuijian': 'Featured',
  'router.dianpuhuiyuan': 'Shop member',
};
