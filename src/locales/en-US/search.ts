import type {search as model} from '../zh-CN/search';

export const search: Record<keyof typeof model, string> = {
  'search.title.home': 'Home',
  'search.btn.search_shop': 'Search shop',
  'search.shop.find': 'Find a shop',
  'search.btn.text': 'Search',
  'search.btn.placeholder': 'Product name',
  'search.history': 'Search history',
  'search.history.clear': 'Clear history',
  'search.history.none': 'What you search for will appear here',
  'search.tabs.classification': 'Categories',
  'search.tabs.brand': 'Brand',
  'search.tabs.brandSelection': 'Selected brands',
  'search.brand.recommend': 'Recommended brands',
  'search.shouye': 'Home',
};
