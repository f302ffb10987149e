import type {newInfo as model} from '../zh-CN/newInfo';

export const newInfo: Record<keyof typeof model, string> = {
  'newInfo.hangqingzixun': 'Market news categories',
  'newInfo.remenfenlei': 'Top categories',
  'newInfo.zixunyixiajia': 'This article is no longer available',
  'newInfo.lishi': 'History',
  'newInfo.zixunredian': 'Hot news',
  'newInfo.sousuo': 'Search',
  'newInfo.meiyougengduoshu': 'There is no more data~',
  'newInfo.shoucang': 'Favorites',
  'newInfo.bangzhuxinxi': 'Help information',
  'newInfo.zaixiankefu': 'Online customer service',
  'newInfo.youke': 'Guest',
  'newInfo.zuixinfabu': 'Newest',
  'newInfo.zuiduoyuedu': 'Most read',
  'newInfo.zuiduoshoucang': 'Most favorited',
  'newInfo.zuixin': 'Latest',
  'newInfo.yuedu': '{{read|reads}}',
  'newInfo.tuijianyuedu': 'Recommended reading',
  'newInfo.searchHint': 'Enter a keyword to find news',
};
