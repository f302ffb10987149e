import {allGoods, type Goods, skuIdOf} from './goods';
import {pointsGoods} from './points';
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

const numbers = (count: number, unit: string, from = 1) =>
  Array.from({length: count}, (_, index) => `${from + index}${unit}`);

/** Made to measure: a thousand kinds of one goods. */
const MADE_TO_MEASURE: Record<number, Record<string, string[]>> = {
  1074: {
    长度: numbers(25, '厘米', 11),
    直径: numbers(10, '毫米', 3),
    材质: ['铬钒钢', '不锈钢', '碳钢', '黄铜'],
  },
};

const SOLD_OUT = [1004, 1163];
const OFF_SHELF = [1045, 1104];
const FROM_ABROAD = [1212, 1213];
type DeliveryArea = {provinceCode: string; cityCode?: string; regionCode?: string};

/** Sold in some places only: a province, and one district of a city in another. */
const SOLD_IN: Record<number, DeliveryArea[]> = {
  1006: [{provinceCode: '440000'}, {provinceCode: '330000', cityCode: '330100', regionCode: '330106'}],
};

/** Whether goods are sold somewhere in a city. */
export const isSoldIn = ({id}: Goods, {provinceCode, cityCode}: {provinceCode?: number; cityCode?: number}) =>
  !provinceCode ||
  (SOLD_IN[id]?.some(
    area =>
      Number(area.provinceCode) === provinceCode &&
      (!area.cityCode || !cityCode || Number(area.cityCode) === cityCode),
  ) ??
    true);

export const isOnShelf = ({id}: Goods) => !OFF_SHELF.includes(id);

/** What regular customers pay of the price, with the vendors that make a difference. */
export const MEMBER_FACTOR = 0.95;
export const hasMemberPrice = ({storeId}: Goods) => storeId % 5 === 0;

const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** Small goods get cheaper by the dozen. */
const unitPriceOf = ({price, priceType}: Goods): Record<string, number> =>
  price < 160 && priceType === 1
    ? {'1-9': price, '10-49': toCents(price * 0.95), '50-9999': toCents(price * 0.88)}
    : {'0-0': price};

/** Every combination of the choices, the last one changing first. */
const combinations = (choices: Record<string, string[]>) =>
  Object.entries(choices).reduce<Sku['attributes'][]>(
    (rows, [name, values]) => rows.flatMap(row => values.map(value => [...row, {name, value}])),
    [[]],
  );

export const skusOf = (entry: Goods): Sku[] =>
  combinations(MADE_TO_MEASURE[entry.id] ?? CHOICES[entry.kind] ?? {规格: ['标准装']}).map(
    (attributes, index) => ({
      // From the hundredth on the ids would be those of the next goods.
      id: index < 99 ? skuIdOf(entry.id) + index : entry.id * 10_000 + index,
      goods: entry,
      attributes,
      unitPrice: unitPriceOf(entry),
      stockCount: SOLD_OUT.includes(entry.id) ? 0 : entry.stockCount + index * 7,
    }),
  );

const allSkus = new Map([...allGoods, ...pointsGoods].flatMap(skusOf).map(sku => [sku.id, sku]));
export const skuById = (id: number) => allSkus.get(id);

const valueIds = new Map<string, number>();
/** A value has one id wherever it stands. */
function valueId(value: string) {
  if (!valueIds.has(value)) valueIds.set(value, 110 + valueIds.size);
  return valueIds.get(value)!;
}

/** The attributes as the gateway names them. */
export const attributeList = ({attributes}: Sku) =>
  attributes.map(({name, value}, index) => ({
    id: index + 1,
    customerAttribute: {id: 11 + index, name, groupName: name},
    customerAttributeValue: {id: valueId(value), value},
  }));

/** Each colour has a picture of its own, and so has the goods from its other side. */
function picturesOf({goods: {mainPic, kind}, attributes}: Sku): string[] {
  const variant = (number: number) => mainPic.replace('.svg', `-${number}.svg`);
  const colour = attributes.find(({name}) => name === '颜色')?.value ?? '';
  const first = Math.max(0, CHOICES[kind]?.颜色?.indexOf(colour) ?? 0);
  return [first ? variant(first) : mainPic, variant(first + 1), variant(first + 2)];
}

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
    isAllArea: !SOLD_IN[entry.id],
    commodityAreaList: SOLD_IN[entry.id] ?? [],
    brand: {id: shop.brandId, name: shop.brand, logoUrl: `/pictures/brand/${shop.brandId}.svg`},
    customerCategory: {id: categoryIds[2], name: '默认分类'},
    logistics: logisticsOf(entry),
    storeLogo: shopRecord(shop).logo,
    unitPricePicList: skusOf(entry).map(sku => ({
      id: sku.id,
      stockCount: sku.stockCount,
      unitPrice: sku.unitPrice,
      attributeAndValueList: attributeList(sku),
      commodityPic: picturesOf(sku),
    })),
  };
}
