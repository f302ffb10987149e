import {catalogue} from './catalogue';
import {shops} from './shops';

export type Category = {id: number; name: string; imageUrl: string; children: Category[]};

/** Goods as the app's lists and cards read them. */
export type Goods = {
  id: number;
  name: string;
  slogan: string;
  price: number;
  min: number;
  priceType: number;
  unitName: string;
  sold: number;
  stockCount: number;
  mainPic: string;
  storeId: number;
  storeName: string;
  memberId: number;
  memberRoleId: number;
  memberName: string;
  brandId: number;
  tagList: string[];
  /** The category that it stands in, and the two above it. */
  categoryIds: number[];
  /** What its picture shows. */
  kind: string;
};

/** Sold at a price that the vendor names on request. */
const PRICE_ON_REQUEST = 2;
const TAGS = [['包邮'], ['新品'], [], ['满减', '包邮'], ['热卖'], [], ['可开专票']];

export const categories: Category[] = [];
export const goods: Goods[] = [];

/** The department, group and category that the lines being read stand in. */
const path: Category[] = [];
let wares = {kind: '', unitName: '', slogan: ''};

for (const line of catalogue.trim().split('\n')) {
  const level = line.search(/\S/) / 2;
  const [first, ...words] = line.trim().split(' ');
  if (level === 2) wares = {kind: words[0], unitName: words[1], slogan: words[2]};
  if (level < 3) path.splice(level, 3, addCategory(first, path[level - 1]));
  else goods.push(makeGoods(first, words.slice(0, -1).join(' '), Number(words.at(-1))));
}

/** Departments are numbered from 301; whatever stands under a category has its number and one digit more. */
function addCategory(name: string, parent?: Category): Category {
  const siblings = parent?.children ?? categories;
  const id = (parent ? parent.id * 10 : 300) + siblings.length + 1;
  const category = {id, name, imageUrl: `/pictures/category/${id}.svg`, children: []};
  siblings.push(category);
  return category;
}

function makeGoods(brand: string, name: string, price: number): Goods {
  const id = 1001 + goods.length;
  const shop = shops.find(shop => shop.brand === brand)!;
  return {
    id,
    name: `${brand} ${name}`,
    slogan: wares.slogan,
    price,
    min: price,
    priceType: price > 2000 ? PRICE_ON_REQUEST : 1,
    unitName: wares.unitName,
    // Cheap goods sell in larger numbers.
    sold: Math.round((90_000 / (price + 20)) * (0.3 + ((id * 37) % 100) / 70)),
    stockCount: 60 + ((id * 53) % 900),
    mainPic: `/pictures/goods/${id}.svg`,
    storeId: shop.id,
    storeName: shop.name,
    memberId: shop.memberId,
    memberRoleId: shop.memberRoleId,
    memberName: shop.memberName,
    brandId: shop.brandId,
    tagList: TAGS[id % TAGS.length],
    categoryIds: path.map(category => category.id),
    kind: wares.kind,
  };
}

/** A pack of so many, and what it costs of the price of that many. */
const PACKS = [
  [2, 0.97],
  [5, 0.95],
  [10, 0.92],
  [20, 0.9],
];

/** The shops sell most goods in packs, too: goods 1001 in the second kind of pack are 21001. */
const packs = PACKS.flatMap(([count, factor], index) =>
  goods
    .filter(({priceType}) => priceType !== PRICE_ON_REQUEST)
    .map(entry => {
      const price = Math.round(entry.price * count * factor * 10) / 10;
      return {
        ...entry,
        id: entry.id + 10_000 * (index + 1),
        name: `${entry.name} ${count}${entry.unitName}装`,
        price,
        min: price,
        unitName: '件',
        sold: Math.round(entry.sold / (3 * count)),
        stockCount: Math.round(entry.stockCount / count),
      };
    }),
);

/** All that can be found and bought. The malls' own pages show what is sold singly. */
export const allGoods = [...goods, ...packs];

const byId = new Map(allGoods.map(entry => [entry.id, entry]));

/** Goods by their ids, in the order of the ids; what isn't there is left out. */
export const goodsByIds = (ids: number[]): Goods[] => ids.flatMap(id => byId.get(id) ?? []);

/** Each goods has one SKU unless a feature knows better. */
export const skuIdOf = (goodsId: number) => goodsId * 100 + 1;
