import type {news as model} from '../zh-CN/news';

export const news: Record<keyof typeof model, string> = {
  'news.title.title': 'Industry News',
  'news.detail._': 'Information details',
  'news.other.people_look': 'People have seen it',
  'news.collect.successCancel': 'Cancel collection successful',
  'news.collect.success': 'Collection success',
  'news.load.ing': 'Loading',
  'news.other.browse': 'Browse',
  'news.other.no_more': 'No more~',
  'news.other.no_now': 'No data yet',
};
