import {listPrice} from '../state/prices';
import {type Category, categories, type Goods} from './goods';
import {type Shop, shops} from './shops';
import {isOnShelf, isSoldIn, logisticsOf} from './skus';

/** What a search asks for, by the names that the app gives it. */
export type Search = {
  name?: string;
  priceTypeList?: number[];
  categoryId?: number;
  categoryIdList?: number[];
  customerCategoryId?: number;
  brandId?: number;
  brandIdList?: number[];
  min?: number;
  max?: number;
  orderType?: number;
  carriageType?: number;
  idInList?: number[];
  provinceCode?: number;
  cityCode?: number;
};

const MOST_SUGGESTIONS = 10;

const tree = [...categories];
export const categoryNames = new Map<number, string>();
for (const {id, name, children} of tree) {
  categoryNames.set(id, name);
  tree.push(...children);
}

const shopOf = ({storeId}: Goods) => shops.find(({id}) => id === storeId) as Shop;

/** What a buyer reads as the price: money, or points. Nothing where the vendor names it on request. */
const priceOf = (entry: Goods) => (entry.priceType === 2 ? undefined : listPrice(entry));

const spread = (text: string) => text.toLowerCase().replace(/\s/g, '');
const wordsOf = (text = '') => text.toLowerCase().split(/\s+/).filter(Boolean);

/** Where a word may be found: in the name, with or without its blanks, the categories, the slogan, the shop. */
const textOf = (entry: Goods) =>
  [entry.name, ...entry.categoryIds.map(id => categoryNames.get(id) ?? ''), entry.slogan, entry.storeName]
    .map(spread)
    .join('\n');

const texts = new WeakMap<Goods, string>();
function holds(entry: Goods, words: string[]) {
  if (!texts.has(entry)) texts.set(entry, textOf(entry));
  return words.every(word => texts.get(entry)?.includes(word));
}

const ORDERS: Record<number, (entry: Goods) => number> = {
  1: ({sold}) => -sold,
  2: entry => -shopOf(entry).creditPoint,
  3: entry => -(priceOf(entry) ?? 0),
  4: entry => priceOf(entry) ?? Number.POSITIVE_INFINITY,
};

/** The goods that fit, in the wanted order; else those first that have the words in their name. */
export function findGoods(all: Goods[], search: Search): Goods[] {
  const words = wordsOf(search.name);
  const categoryIds = [search.categoryId, search.customerCategoryId, ...(search.categoryIdList ?? [])].filter(
    Boolean,
  );
  const brandIds = [search.brandId, ...(search.brandIdList ?? [])].filter(Boolean);
  const {priceTypeList, idInList, carriageType, min = 0, max = Number.POSITIVE_INFINITY} = search;
  const hasPriceLimit = search.min !== undefined || search.max !== undefined;

  const found = all.filter(entry => {
    const price = priceOf(entry);
    return (
      isOnShelf(entry) &&
      isSoldIn(entry, search) &&
      (!priceTypeList?.length || priceTypeList.includes(entry.priceType)) &&
      (!idInList?.length || idInList.includes(entry.id)) &&
      (!categoryIds.length || entry.categoryIds.some(id => categoryIds.includes(id))) &&
      (!brandIds.length || brandIds.includes(entry.brandId)) &&
      (!carriageType || logisticsOf(entry).carriageType === carriageType) &&
      (!hasPriceLimit || (price !== undefined && price >= min && price <= max)) &&
      holds(entry, words)
    );
  });
  const isNamed = (entry: Goods) => words.every(word => spread(entry.name).includes(word));
  const order = ORDERS[search.orderType ?? 0] ?? ((entry: Goods) => (isNamed(entry) ? 0 : 1));
  return found.sort((one, other) => order(one) - order(other) || 0);
}

/** The name with the words that were searched for marked in it. */
export function markedName(name: string, search?: string) {
  const words = wordsOf(search).map(word => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return words.length ? name.replace(new RegExp(words.join('|'), 'gi'), '<span>$&</span>') : name;
}

/** What a buyer may mean who has typed so much: categories, then brands with what they make, then goods. */
export function completions(all: Goods[], text: string): string[] {
  const words = wordsOf(text);
  if (!words.length) return [];
  const fits = (line: string) => words.every(word => spread(line).includes(word));
  const makes = all.map(
    ({name, categoryIds}) => `${name.split(' ')[0]} ${categoryNames.get(categoryIds[2])}`,
  );
  const lines = [...categoryNames.values(), ...makes, ...all.map(({name}) => name)];
  return [...new Set(lines.filter(fits))].slice(0, MOST_SUGGESTIONS);
}

/** The categories that some goods stand in, with those above them. */
export function categoriesOf(all: Goods[]): Category[] {
  const used = new Set(all.flatMap(({categoryIds}) => categoryIds));
  const prune = (level: Category[]): Category[] =>
    level.filter(({id}) => used.has(id)).map(entry => ({...entry, children: prune(entry.children)}));
  return prune(categories);
}
