import type {newInfo as model} from '../zh-CN/newInfo';

export const newInfo: Record<keyof typeof model, string> = {
  'newInfo.hangqingzixun': 'Market information classification',
  'newInfo.remenfenlei': 'Top Categories',
  'newInfo.zixunyixiajia': 'Information has been removed',
  'newInfo.lishi': 'History',
  'newInfo.zixunredian': 'Information hotspot',
  'newInfo.sousuo': 'Search',
  'newInfo.meiyougengduoshu': 'There is no more data~',
  'newInfo.shoucang': 'Collection',
  'newInfo.bangzhuxinxi': 'Help Information',
  'newInfo.zaixiankefu': 'Online customer service',
  'newInfo.youke': 'Visitors',
  'newInfo.zuixinfabu': 'Latest release',
  'newInfo.zuiduoyuedu': 'Most read',
  'newInfo.zuiduoshoucang': 'Maximum Favorites',
  'newInfo.zuixin': 'Latest',
  'newInfo.yuedu': 'Read',
  'newInfo.tuijianyuedu': 'Recommended reading',
  'newInfo.searchHint': 'Enter a keyword to find news',
};
