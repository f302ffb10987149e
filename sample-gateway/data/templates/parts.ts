import {activityIds} from '../activities';
import {categories, goods} from '../goods';

/** Link types are numbers with a meaning of their own in each kind of mall. */
type Link = {type: number; id?: number; url?: string};

export const banner = (poster: string, link: Link) => ({
  id: 0,
  url: '',
  img: `/pictures/banner/${poster}.svg`,
  ...link,
});

export const shortcut = (name: string, icon: string, link: Link) => ({
  id: 0,
  url: '',
  name,
  icon: `/pictures/icon/${icon}.svg`,
  ...link,
});

/** Shortcuts to departments, each with the department's own picture. */
export const departmentShortcuts = (type: number, ids: number[]) =>
  categories
    .filter(({id}) => ids.includes(id))
    .map(({id, name, imageUrl}) => ({type, id, name, icon: imageUrl, url: ''}));

export const tab = (type: number, name: string, glyph: string) => ({
  type,
  name,
  icon: `/pictures/tab/${glyph}.svg`,
  selectIcon: `/pictures/tab/${glyph}-chosen.svg`,
  defaultIcon: '',
  // True would hide the tab.
  status: false,
});

/** A marketing block. Without texts of its own it shows those of its kind. */
export const marketing = (marketingName: string, explain = '', title = '') => ({
  marketingName,
  details: {id: activityIds(marketingName, marketingName === 'setMeal' ? 1 : 6), title, explain, icon: ''},
});

/** Ids of the goods that sell best in some departments. */
export const bestSold = (departments: number[], count: number) =>
  goods
    .filter(entry => departments.includes(entry.categoryIds[0]))
    .sort((one, other) => other.sold - one.sold)
    .slice(0, count)
    .map(entry => entry.id);

/** Some goods of a shop, for a template that shows the shop with them. */
export const picksOf = (shopId: number) =>
  goods
    .filter(entry => entry.storeId === shopId)
    .slice(0, 4)
    .map(entry => entry.id);

export const handPicked = (ids: number[], ...tags: string[][]) =>
  ids.map((id, index) => ({id, tags: tags[index % tags.length]}));
