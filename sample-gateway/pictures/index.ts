import {categories, goods} from '../data/goods';
import {malls, merchants} from '../data/malls';
import {colleague, members} from '../data/members';
import {posters} from '../data/posters';
import {shops} from '../data/shops';
import {
  brandPicture,
  categoryPicture,
  goodsPicture,
  iconPicture,
  isFormat,
  posterPicture,
  signPicture,
  tabPicture,
} from './frames';
import {glyphs} from './glyphs';

type Draw = (name: string) => string | undefined;

/** What is drawn, by the folder that the picture is asked from. Some are named by an id, the others by a word. */
const folders: Record<string, Draw> = {
  // "1001" or, painted otherwise, "1001-2".
  goods: name => {
    const [id, variant = 0] = name.split('-');
    const index = goods.findIndex(entry => entry.id === Number(id));
    if (index < 0) return undefined;
    const {kind, categoryIds, name: title} = goods[index];
    return goodsPicture(kind, departmentOf(categoryIds[0]), index + Number(variant), title.split(' ')[0]);
  },
  category: id => {
    const index = goods.findIndex(entry => entry.categoryIds.includes(Number(id)));
    if (index < 0) return undefined;
    return categoryPicture(goods[index].kind, departmentOf(goods[index].categoryIds[0]), index);
  },
  shop: id => {
    const shop = shops.find(shop => shop.id === Number(id));
    return shop && signPicture(shop.brand, [shop.color, '#1F2A3A']);
  },
  brand: id => {
    const shop = shops.find(shop => shop.brandId === Number(id));
    return shop && brandPicture(shop.brand, shop.color);
  },
  mall: id => {
    const mall = [...malls, ...merchants].find(mall => mall.id === Number(id));
    return mall && signPicture(mall.name.slice(2, 4), ['#2CC9AB', '#007D6A']);
  },
  person: id => {
    const member = [...members, colleague].find(member => member.userId === Number(id));
    return member && signPicture(member.name.slice(-1), ['#7C9CF5', '#3B5BC4']);
  },
  icon: name => {
    const [glyph, hue = '0'] = name.split('-');
    return glyph in glyphs ? iconPicture(glyph, ICON_COLORS[Number(hue)]) : undefined;
  },
  tab: name => {
    const [glyph, chosen] = name.split('-');
    return glyph in glyphs ? tabPicture(glyph, chosen === 'chosen') : undefined;
  },
};

const ICON_COLORS = [
  ['#37D0B3', '#0C9A82'],
  ['#FF9A7B', '#F2583E'],
  ['#6FA5FF', '#3A6BE8'],
  ['#FFC95C', '#F59A1B'],
  ['#B196FF', '#7A58E0'],
  ['#FF9BBB', '#EB5A8A'],
];

const departmentOf = (id: number) => categories.findIndex(category => category.id === id);

/** Draws the picture at "/pictures/<folder>/<name>.svg", or gives nothing when there is none. */
export function drawPicture(path: string): string | undefined {
  const [, , folder, file = ''] = path.split('/');
  const name = file.replace(/\.svg$/, '');
  if (isFormat(folder)) return name in posters ? posterPicture(folder, posters[name]) : undefined;
  return folders[folder]?.(name);
}
