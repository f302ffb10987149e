import {formatMessage, type TextId} from '@/services/text';
import {FILTER_TYPE, type FilterItem, toggleFilter} from './filters';

/** What goods can be sorted by. */
export type GoodsSort = 'sales' | 'credit' | 'price';

const TITLES: Record<string, TextId> = {
  soldSort: 'common.xiaoliangconggaodaodi',
  creditSort: 'common.xinyongconggaodaodi',
  priceSortHighToLow: 'common.jiageconggaodaodi',
  priceSortLowToHigh: 'common.jiagecongdidaogao',
};

/** The label of each button, and the orders that its taps bring. */
export const GOODS_SORTS: Record<GoodsSort, {label: TextId; keys: [string, opposite?: string]}> = {
  sales: {label: 'common.xiaoliang', keys: ['soldSort']},
  credit: {label: 'common.xinyong', keys: ['creditSort']},
  price: {label: 'common.jiage', keys: ['priceSortHighToLow', 'priceSortLowToHigh']},
};

/** The order that a list is in. */
export const sortOf = (filters: FilterItem[]) => filters.find(({type}) => type === FILTER_TYPE.sort)?.key;

/** After a tap on a button: sales and credit switch on and off, the price turns round each time. */
export function sortedBy(filters: FilterItem[], sort: GoodsSort): FilterItem[] {
  const [first, opposite] = GOODS_SORTS[sort].keys;
  const key = opposite && sortOf(filters) === first ? opposite : first;
  return toggleFilter(filters, {type: FILTER_TYPE.sort, key, title: formatMessage({id: TITLES[key]})}, false);
}
