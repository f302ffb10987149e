import {activityGoods, activityIds, kinds} from './activities';
import {goods, goodsByIds, skuIdOf} from './goods';

const DAY = 86_400_000;

type Companion = {productId: number; productName: string; productImgUrl: string; price: number; num: number};
type Group = {
  groupNo: number;
  groupPrice: number;
  limitValue: number;
  goodsSubsidiaryGroupDetailsList: Companion[];
};
type CouponGroup = {limitValue: number; list: {denomination: number; num: number}[]};
type ActivityRow = {
  productId: number;
  goodsSubsidiaryGroupList?: Group[];
  giveCouponList?: CouponGroup[];
};

/** How each kind of activity works for goods in the purchase list. `rate`: what is left of the price. */
type Terms = {
  tag: string;
  /** What the threshold and the reduction count in. */
  concreteType?: number;
  /** 1 platform, 2 merchant. */
  belongType?: 1 | 2;
  rate?: number;
  /** Threshold to reduction: an amount, or the percentage that is left. */
  ladders?: Record<string, number>[];
  combination?: {num: number; price: number};
  restrictNum?: number;
  descs?: string[];
};

const PIECES = 9;
const MONEY = 5;

const TERMS: Record<string, Terms> = {
  secKill: {tag: '秒杀', belongType: 2, rate: 0.5, restrictNum: 5},
  specialOffer: {tag: '特价', rate: 0.7, restrictNum: 20, descs: ['限时特价，每人限购20件']},
  plummet: {tag: '直降', rate: 0.8, descs: ['直降20%']},
  discount: {tag: '折扣', rate: 0.75, descs: ['全场7.5折']},
  fullQuantitySub: {tag: '满减', concreteType: 1, ladders: [{3: 20}, {6: 50}]},
  fullQuantityDiscount: {tag: '满折', concreteType: 2, ladders: [{5: 80}]},
  fullMoneySub: {tag: '满减', concreteType: 3, ladders: [{300: 40}, {600: 100}]},
  fullMoneyDiscount: {tag: '满折', concreteType: 4, ladders: [{500: 90}]},
  morePiece: {tag: '多件', ladders: [{2: 80}]},
  combination: {tag: '组合', combination: {num: 3, price: 69}, descs: ['69元任选3件']},
  giveProduct: {tag: '赠品', concreteType: PIECES, belongType: 2},
  giveCoupon: {tag: '赠券', concreteType: MONEY},
  fullSwap: {tag: '换购', concreteType: MONEY, belongType: 2},
  buySwap: {tag: '换购', concreteType: PIECES, belongType: 2},
  setMeal: {tag: '套餐', belongType: 2, descs: ['整套购买更优惠']},
};

export type Promotion = Terms & {
  name: string;
  activityId: number;
  activityType: number;
  /** What it offers, in a few words. */
  label: string;
};

const rowsOf = (name: string) => activityGoods(activityIds(name, 9)) as ActivityRow[];
const rowOf = (name: string, goodsId: number) => rowsOf(name).find(({productId}) => productId === goodsId);

const goodsOf = new Map(
  Object.keys(TERMS).map(name => [name, new Set(rowsOf(name).map(({productId}) => productId))]),
);

/** The activities that goods are sold under, the one that counts most first. */
export const promotionsOf = (goodsId: number): Promotion[] =>
  Object.entries(TERMS)
    .filter(([name]) => goodsOf.get(name)?.has(goodsId))
    .map(([name]) => promotionOf(name));

function promotionOf(name: string): Promotion {
  const index = kinds.findIndex(kind => kind.name === name);
  const {activityType, label} = kinds[index];
  return {...TERMS[name], name, activityId: 800 + index, activityType, label};
}

export function activityById(activityId: number): Promotion | undefined {
  const {name = ''} = kinds[activityId - 800] ?? {};
  return name in TERMS ? promotionOf(name) : undefined;
}

/** All goods that are sold under an activity. */
export const goodsUnder = (name: string) => goodsByIds([...(goodsOf.get(name) ?? [])]);

/** What a gift activity gives from so many pieces on. */
export const giftLadders = (goodsId: number) =>
  (rowOf('giveProduct', goodsId)?.goodsSubsidiaryGroupList ?? []).map(group => ({
    limitValue: group.limitValue,
    list: group.goodsSubsidiaryGroupDetailsList,
  }));

/** The goods that an exchange activity sells for little next to its main goods. */
export function exchangeLadders(goodsId: number, name: string) {
  const [main] = goodsByIds([goodsId]);
  const others = goods.filter(
    ({storeId, id, price}) => storeId === main.storeId && id !== goodsId && price < 120,
  );
  const list = others.slice(0, 3).map(other => ({
    skuId: skuIdOf(other.id),
    productId: other.id,
    productName: other.name,
    productImgUrl: other.mainPic,
    price: other.price,
    swapPrice: Math.round(other.price * 4) / 10,
    unit: other.unitName,
  }));
  return [{limitValue: name === 'buySwap' ? 1 : 99, list}];
}

/** The set meals that goods lead. */
export const setMealsOf = (goodsId: number) => rowOf('setMeal', goodsId)?.goodsSubsidiaryGroupList ?? [];

export const setMealOf = (goodsId: number, groupNo: number) =>
  setMealsOf(goodsId).find(group => group.groupNo === groupNo);

/** More of these goods make the activity worth more: they have a page. */
const COLLECTED = [
  'fullQuantitySub',
  'fullQuantityDiscount',
  'fullMoneySub',
  'fullMoneyDiscount',
  'morePiece',
  'combination',
];
const EXCHANGES = ['fullSwap', 'buySwap'];

const endOfDay = () => new Date().setHours(24, 0, 0, 0);

type Described = {limitValue: number; list: {text: string; num?: number}[]};
const descriptions = (groups: Described[]) =>
  groups.map(({limitValue, list}) => ({
    limit: limitValue,
    items: list.map(({text, num}) => ({desc: text, num})),
  }));

/** What an activity says of itself, and the goods or reductions that its thresholds earn. */
function contentOf(goodsId: number, {name, ladders, descs}: Promotion) {
  if (name === 'giveProduct') {
    const gifts = giftLadders(goodsId);
    const texts = gifts.map(({limitValue, list}) => ({
      limitValue,
      list: list.map(({productName: text, num}) => ({text, num})),
    }));
    return {ladders: gifts, preferentialTagDescs: descriptions(texts)};
  }
  if (name === 'giveCoupon') {
    const texts = (rowOf(name, goodsId)?.giveCouponList ?? []).map(({limitValue, list}) => ({
      limitValue,
      list: list.map(({denomination, num}) => ({text: `${denomination}元优惠券`, num})),
    }));
    return {preferentialTagDescs: descriptions(texts)};
  }
  if (name === 'fullSwap' || name === 'buySwap') {
    const exchanges = exchangeLadders(goodsId, name);
    const texts = exchanges.map(({limitValue, list}) => ({
      limitValue,
      list: list.map(({productName, swapPrice}) => ({text: `加${swapPrice}元换购${productName}`})),
    }));
    return {ladders: exchanges, preferentialTagDescs: descriptions(texts)};
  }
  return {ladders, preferentialTagDescs: descs ?? []};
}

/** An activity as goods and lines of the purchase list carry it. */
export const activityTag = (goodsId: number, promotion: Promotion) => ({
  activityId: promotion.activityId,
  activityType: promotion.activityType,
  concreteType: promotion.concreteType,
  belongType: promotion.belongType ?? 1,
  preferentialTag: promotion.tag,
  preferentialTagDesc: promotion.descs?.[0] ?? promotion.label,
  jumpToProductPage: [...COLLECTED, ...EXCHANGES].includes(promotion.name),
  ...contentOf(goodsId, promotion),
  restrictNum: promotion.restrictNum,
  combination: promotion.combination,
  ...(promotion.name === 'secKill' && {
    specialMap: {countdown: Math.round((endOfDay() - Date.now()) / 1000)},
  }),
  startTime: new Date().setHours(0, 0, 0, 0) - 3 * DAY,
  endTime: endOfDay() + 11 * DAY,
  canUseCoupon: promotion.name === 'secKill' ? 0 : 1,
});
