import {coupons} from './coupons';
import {type Goods, goods, goodsByIds, skuIdOf} from './goods';

const DAY = 86_400_000;

/** A kind of marketing activity, as the templates number them from 1. */
type Kind = {
  name: string;
  /** The number that goods and orders carry for it. */
  activityType: number;
  label: string;
  /** What is left of the price; 0 for what is free, nothing where the price stays. */
  rate?: number;
  /** Goods up to this price take part. */
  maxPrice: number;
};

const kind = (name: string, activityType: number, label: string, maxPrice: number, rate?: number): Kind => ({
  name,
  activityType,
  label,
  maxPrice,
  rate,
});

export const kinds: Kind[] = [
  kind('specialOffer', 1, '限时特价', 500, 0.7),
  kind('plummet', 2, '直降20%', 900, 0.8),
  kind('fullQuantitySub', 4, '满3件减20元', 200, 0.95),
  kind('discount', 3, '7.5折', 600, 0.75),
  kind('fullQuantityDiscount', 4, '满5件8折', 150, 0.8),
  kind('fullMoneySub', 5, '满300减40', 400, 0.9),
  kind('fullMoneyDiscount', 5, '满500打9折', 800, 0.9),
  kind('giveProduct', 6, '买就送', 500),
  kind('giveCoupon', 6, '下单赠券', 700),
  kind('morePiece', 7, '2件8折', 200, 0.8),
  kind('combination', 8, '69元任选3件', 60, 0.85),
  kind('secKill', 12, '限时秒杀', 400, 0.5),
  kind('groupPurchase', 9, '3人团', 300, 0.65),
  kind('fullSwap', 13, '满99元换购', 80, 0.4),
  kind('buySwap', 13, '买主品换购', 100, 0.5),
  kind('preSale', 14, '定金翻倍', 1500, 0.85),
  kind('attempt', 16, '0元试用', 300, 0),
  kind('setMeal', 15, '套餐更省', 500),
  kind('bargain', 11, '砍到0元', 200, 0),
];

/** Each kind has so many goods, numbered 10101, 10102, … for the first, 10201, … for the second. */
const GOODS_PER_KIND = 9;

/** The ids of some of the goods that take part in a kind of activity. */
export function activityIds(name: string, count = 6): number[] {
  const number = kinds.findIndex(kind => kind.name === name) + 1;
  return Array.from({length: Math.min(count, GOODS_PER_KIND)}, (_, index) => 10_001 + number * 100 + index);
}

/** Any goods can be on flash sale: its id there is its own and 20000. */
export const flashSaleIds = (goodsIds: number[]) => goodsIds.map(id => 20_000 + id);

/** A shop can sell any of its goods under any kind of activity. */
export function ownActivityIds(name: string, goodsIds: number[]) {
  const number = kinds.findIndex(kind => kind.name === name) + 1;
  return goodsIds.map(id => number * 100_000 + id);
}

export const activityGoods = (ids: number[]) => ids.flatMap(id => activityRow(id) ?? []);

function activityRow(id: number) {
  if (id > 100_000) {
    const [entry] = goodsByIds([id % 100_000]);
    return entry && describe(id, entry, kinds[Math.floor(id / 100_000) - 1]);
  }
  if (id > 20_000) return goodsByIds([id - 20_000]).map(entry => describe(id, entry, kinds[11]))[0];
  const kind = kinds[Math.floor((id - 10_000) / 100) - 1];
  const index = (id % 100) - 1;
  if (!kind || index < 0 || index >= GOODS_PER_KIND) return undefined;
  return describe(id, goodsAt(kind, index), kind);
}

function goodsAt(kind: Kind, index: number): Goods {
  const fitting = goods.filter(entry => entry.price <= kind.maxPrice && entry.price > kind.maxPrice / 12);
  // Steps through the departments, from another place for each kind.
  const place = kinds.indexOf(kind) * 17 + Math.floor((index * fitting.length) / GOODS_PER_KIND);
  const entry = fitting[place % fitting.length];
  // What groups buy costs its full price for whoever buys it alone.
  const isTaken = LOWERING.includes(kind.name) && inGroups.has(entry);
  return isTaken ? fitting[(place + 1) % fitting.length] : entry;
}

/** The kinds that lower the price of a single piece. */
const LOWERING = ['specialOffer', 'plummet', 'discount', 'secKill'];

const GROUPS = kinds.find(({name}) => name === 'groupPurchase')!;
const inGroups = new Set(Array.from({length: GOODS_PER_KIND}, (_, index) => goodsAt(GROUPS, index)));

/** Prices end in whole tenths, as shops like them. */
export const tidy = (amount: number) => Math.round(amount * 10) / 10;

function describe(id: number, entry: Goods, kind: Kind) {
  const {label, rate, activityType, name} = kind;
  const today = new Date().setHours(0, 0, 0, 0);
  return {
    id,
    productId: entry.id,
    productName: entry.name,
    productImgUrl: entry.mainPic,
    skuId: skuIdOf(entry.id),
    price: entry.price,
    ...(rate === undefined ? {} : {activityPrice: tidy(entry.price * rate)}),
    label: [label],
    unit: entry.unitName,
    hasSold: 20 + ((entry.id * 13) % 150),
    restrictTotalNum: 200,
    activityList: [
      {
        id: 800 + kinds.indexOf(kind),
        activityType,
        activityName: label,
        startTime: today - 3 * DAY,
        endTime: today + 12 * DAY,
        allowCoupon: 1,
        activityDefined: name === 'combination' ? {num: 3, price: 69} : {},
      },
    ],
    // All day long: lists show the flash price, and orders cost it, at any hour.
    secKillStartTime: today,
    secKillEndTime: today + DAY - 1000,
    ...extras(name, entry),
  };
}

/** What is sold or given together with the goods. */
function extras(name: string, entry: Goods) {
  const [first, second, third, fourth] = goods
    .filter(other => other.storeId === entry.storeId && other.id !== entry.id && other.price < 500)
    .sort((one, other) => one.price - other.price);
  if (name === 'setMeal') {
    return {
      goodsSubsidiaryGroupList: [
        group(1, entry, [first, second], 0.85),
        group(2, entry, [third, fourth, first], 0.8),
      ],
    };
  }
  if (name === 'giveProduct') {
    return {
      giveType: 2,
      goodsSubsidiaryGroupList: [gifts(1, 2, [first]), gifts(2, 5, [second, third])],
    };
  }
  if (name === 'giveCoupon') {
    return {giveType: 1, giveCouponList: [couponGroup(1, 200, [0]), couponGroup(2, 500, [3, 6])]};
  }
  return {};
}

const companion = (entry: Goods, num = 1) => ({
  id: entry.id,
  productId: entry.id,
  skuId: skuIdOf(entry.id),
  productName: entry.name,
  productImgUrl: entry.mainPic,
  price: entry.price,
  num,
});

function group(groupNo: number, main: Goods, others: Goods[], rate: number) {
  const total = others.reduce((sum, other) => sum + other.price, main.price);
  return {
    groupNo,
    groupPrice: tidy(total * rate),
    limitValue: 1,
    goodsSubsidiaryGroupDetailsList: others.map(other => companion(other)),
  };
}

const gifts = (groupNo: number, pieces: number, given: Goods[]) => ({
  groupNo,
  limitValue: pieces,
  goodsSubsidiaryGroupDetailsList: given.map(gift => companion(gift, groupNo)),
});

const couponGroup = (groupNo: number, amount: number, indexes: number[]) => ({
  groupNo,
  limitValue: amount,
  list: indexes.map(index => {
    const {id, name, denomination, useConditionMoney, belongType} = coupons[index];
    return {
      id,
      couponId: id,
      couponName: name,
      denomination,
      useConditionMoney,
      typeName: belongType === 1 ? '平台通用券' : '商家优惠券',
      num: groupNo,
    };
  }),
});
