import type {news as model} from '../zh-CN/news';

export const news: Record<keyof typeof model, string> = {
  'news.title.title': 'Industry news',
  'news.detail._': 'News details',
  'news.other.people_look': '{{view|views}}',
  'news.collect.successCancel': 'Removed from favorites',
  'news.collect.success': 'Added to favorites',
  'news.load.ing': 'Loading',
  'news.other.browse': '{{view|views}}',
  'news.other.no_more': 'No more~',
  'news.other.no_now': 'No data yet',
};
