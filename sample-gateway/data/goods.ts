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

/** Goods by their ids, in the order of the ids; what isn't there is left out. */
export const goodsByIds = (ids: number[]): Goods[] =>
  ids.flatMap(id => goods.find(entry => entry.id === id) ?? []);

/** Each goods has one SKU unless a feature knows better. */
export const skuIdOf = (goodsId: number) => goodsId * 100 + 1;
