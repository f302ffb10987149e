import {type Goods, goods, skuIdOf} from './goods';
import {type Shop, shopRecord, shops} from './shops';

/** What is bought: goods in one colour, one size. */
export type Sku = {
  id: number;
  goods: Goods;
  attributes: {name: string; value: string}[];
  /** The price of one piece by quantity: "1-9", "10-49"; "0-0" alone is one price for any. */
  unitPrice: Record<string, number>;
  stockCount: number;
};

const SIZES = ['M', 'L', 'XL'];
const COLOURS = ['雾灰', '米白'];

/** What there is to choose, by what the goods are. Others come in one kind only. */
const CHOICES: Record<string, Record<string, string[]>> = {
  shirt: {颜色: ['米白', '炭黑'], 尺码: SIZES},
  jacket: {颜色: ['藏青', '军绿'], 尺码: SIZES},
  shoe: {尺码: ['39', '40', '41', '42', '43']},
  backpack: {颜色: ['炭黑', '雾蓝']},
  bedding: {颜色: COLOURS, 尺寸: ['1.5米床', '1.8米床']},
  cup: {颜色: [...COLOURS, '松绿']},
  chair: {颜色: ['炭黑', '浅灰']},
  headphones: {颜色: ['曜黑', '银白']},
  phone: {颜色: ['曜黑', '月白', '青山']},
};

const SOLD_OUT = [1004, 1163];
const OFF_SHELF = [1045, 1104];
const FROM_ABROAD = [1212, 1213];

export const isOnShelf = ({id}: Goods) => !OFF_SHELF.includes(id);

/** What regular customers pay of the price, with the vendors that make a difference. */
export const MEMBER_FACTOR = 0.95;
export const hasMemberPrice = ({storeId}: Goods) => storeId % 5 === 0;

const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** Small goods get cheaper by the dozen. */
const unitPriceOf = ({price}: Goods): Record<string, number> =>
  price < 160
    ? {'1-9': price, '10-49': toCents(price * 0.95), '50-9999': toCents(price * 0.88)}
    : {'0-0': price};

/** Every combination of the choices, the last one changing first. */
const combinations = (choices: Record<string, string[]>) =>
  Object.entries(choices).reduce<Sku['attributes'][]>(
    (rows, [name, values]) => rows.flatMap(row => values.map(value => [...row, {name, value}])),
    [[]],
  );

export const skusOf = (entry: Goods): Sku[] =>
  combinations(CHOICES[entry.kind] ?? {规格: ['标准装']}).map((attributes, index) => ({
    id: skuIdOf(entry.id) + index,
    goods: entry,
    attributes,
    unitPrice: unitPriceOf(entry),
    stockCount: SOLD_OUT.includes(entry.id) ? 0 : entry.stockCount + index * 7,
  }));

const allSkus = new Map(goods.flatMap(skusOf).map(sku => [sku.id, sku]));
export const skuById = (id: number) => allSkus.get(id);

/** The attributes as the gateway names them. */
export const attributeList = ({attributes}: Sku) =>
  attributes.map(({name, value}, index) => ({
    id: index + 1,
    customerAttribute: {id: 11 + index, name, groupName: '规格'},
    customerAttributeValue: {id: 110 + index, value},
  }));

const templateOf = ({storeId}: Goods) => 31 + (storeId % 3);

/** Furniture may be fetched, fire extinguishers must be; some vendors bear the carriage. */
export function logisticsOf(entry: Goods) {
  const deliveryType = entry.kind === 'extinguisher' ? 2 : entry.kind === 'chair' ? 4 : 1;
  const isCharged = entry.storeId % 3 !== 0;
  return {
    deliveryType,
    carriageType: isCharged ? 2 : 1,
    useTemplate: isCharged,
    ...(isCharged && {templateId: templateOf(entry)}),
    weight: entry.price > 200 ? 3 : 0.5,
    ...(deliveryType !== 1 && {sendAddress: entry.memberId}),
  };
}

/** The whole record of goods, as their page and the purchase list read it. */
export function commodityRecord(entry: Goods) {
  const {kind, categoryIds, ...row} = entry;
  const shop = shops.find(({id}) => id === entry.storeId) as Shop;
  const isFromAbroad = FROM_ABROAD.includes(entry.id);
  return {
    ...row,
    max: entry.price,
    isPublish: isOnShelf(entry),
    minOrder: entry.price < 10 ? 2 : 1,
    isMemberPrice: hasMemberPrice(entry),
    isCrossBorder: isFromAbroad,
    taxRate: isFromAbroad ? 9.1 : 13,
    isAllArea: true,
    commodityAreaList: [],
    brand: {id: shop.brandId, name: shop.brand, logoUrl: `/pictures/brand/${shop.brandId}.svg`},
    customerCategory: {id: categoryIds[2], name: '默认分类'},
    logistics: logisticsOf(entry),
    storeLogo: shopRecord(shop).logo,
    unitPricePicList: skusOf(entry).map(sku => ({
      id: sku.id,
      stockCount: sku.stockCount,
      unitPrice: sku.unitPrice,
      attributeAndValueList: attributeList(sku),
      commodityPic: [entry.mainPic],
    })),
  };
}
