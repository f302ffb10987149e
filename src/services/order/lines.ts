import type {CommodityLogistics, CommoditySource, PriceLadder} from '@/api/types/commodity';
import type {ActivityTag} from '@/api/types/marketing';
import type {PurchaseCommodityType} from '@/api/types/purchase';
import {multiplyMoney} from '@/services/money';
import {ACTIVITY_NAME_TO_NUMBER} from './activityKinds';

export type Attribute = {id?: number; name?: string | null; value?: string | null};

/** The attributes of a SKU in one line: "颜色:米白,尺码:M". */
export const specOf = (attributes: Attribute[]) =>
  attributes
    .map(({name, value}) => [name, value].filter(Boolean).join(':'))
    .filter(Boolean)
    .join(',');

/** The activity that a line is sold under. A line without one leaves the fields empty. */
export type LeadingActivity = Partial<Omit<ActivityTag, 'concreteType'>> & {
  /** 8, 9 and 10: what earns a gift is counted in pieces, else in money. */
  concreteType?: number | null;
  /** So many pieces for this price. */
  combination?: {num?: number; price?: number} | null;
  /** The goods that earn the gifts. */
  activityGoods?: {productId: number; skuId: number};
};

/** Goods that a gift or exchange activity names for a threshold. */
export type LadderGoods = CommoditySource & {
  skuId?: number | string;
  productId?: number;
  productName?: string;
  productImgUrl?: string;
  num?: number;
  price?: number;
  newPrice?: number;
  swapPrice?: number;
  unitPrice?: PriceLadder;
  unit?: string;
  unitName?: string;
  attribute?: string;
  brand?: string;
  category?: string;
  customerCategoryName?: string;
  memberId?: number;
  memberRoleId?: number;
  memberName?: string;
  parameter?: number;
  taxRate?: number;
  priceType?: number;
  isMain?: boolean | string;
  purchaseCommodityType?: PurchaseCommodityType;
  parentSkuId?: number | string;
  setMealId?: number | string;
  isCrossBorder?: boolean;
  logistics?: CommodityLogistics;
};

/** One line of an order on its way to checkout. Its writers fill in what they know. */
export type OrderLine = CommoditySource & {
  /** The line's id in the purchase list, 0 when it does not come from there. */
  id?: number;
  /** The vendor. */
  memberId: number;
  memberRoleId: number;
  memberName?: string;
  storeId?: number;
  storeName?: string;
  storeLogo?: string;
  /** From the purchase list the text "3021_77", SKU and line; otherwise the SKU alone. See `fnGetSkuId`. */
  skuId: number | string;
  commodityId?: number;
  channelCommodityId?: number;
  name?: string;
  commodityLogo?: string;
  commoditySku?: Attribute[];
  brand?: {name?: string};
  customerCategory?: {id?: number; name?: string};
  unitName?: string;
  count: number;
  minOrder?: number;
  stockCount?: number;
  /** Most pieces that the stock and the activities allow. */
  limitCount?: number;
  isPublish?: boolean;
  /** 1 spot, 2 consulting, 3 points, 4 gift. */
  priceType?: number;
  isMemberPrice?: boolean;
  /** Factor of the member price. */
  parameter?: number;
  taxRate?: number;
  isCrossBorder?: boolean;
  logistics?: CommodityLogistics;

  unitPrice?: PriceLadder;
  /** The ladder's price for the count, and its step. */
  newPrice?: number;
  newAction?: number;
  /** The price of one piece under the activities; 0 until the gateway has worked it out. */
  estimatePrice?: number;
  /** What a whole set meal costs, on its main line. */
  handPrice?: number;
  saleTotalAmount?: number;

  topActivityDetail?: LeadingActivity;
  activityDetails?: ActivityTag[];
  giftList?: LadderGoods[];
  /** Gifts that the gateway grants for the line. */
  giveList?: {name?: string; num?: number; unit?: string}[];

  /** 1 ordinary goods, 2 set meal, 3 flash sale, 4 exchange purchase. */
  purchaseCommodityType?: PurchaseCommodityType;
  /** Of a set meal or an exchange purchase: the line that leads it. */
  isMain?: boolean | string;
  setMealId?: number | string | null;
  /** On the other lines of a set: "_" and behind it the id of the line that leads them. */
  parentSkuId?: string;

  isGroupPurchasing?: boolean;
  /** Goods from a quotation cost what was quoted: `newPrice`. */
  isInquiry?: boolean;
  quoteId?: number;
  quoteNo?: string;
  /** The address that the request for quotation has named. */
  agreedAddressId?: number;
  price?: number;
  money?: number;
  productId?: number;
  productName?: string;
  productImageUrl?: string;
  attribute?: string;

  /** What the buyer asks of the vendor, on the first line of each. */
  remark?: string;
  delivery?: DeliveryTimeChoice;
};

/** The day or moment, and perhaps the range of hours, at which goods are to come. */
export type DeliveryTimeChoice = {selectData: number; startTime?: string; endTime?: string};

/** The lines by vendor, under "shopId_" and the vendor's member id. */
export type OrderLinesByShop = Record<string, OrderLine[]>;

export const shopKey = (memberId: number | string) => `shopId_${memberId}`;

/** The SKU behind a line's `skuId`. */
export const fnGetSkuId = (skuId: number | string | undefined): number =>
  Number.parseInt(String(skuId), 10) || 0;

const idBehind = (text = '') => Number(text.split('_')[1]) || 0;

/** Some writers give the flag as text. */
export const isSecondary = ({isMain}: Pick<OrderLine, 'isMain'>) => String(isMain) === 'false';
export const isLeading = ({isMain}: Pick<OrderLine, 'isMain'>) => String(isMain) === 'true';
export const isSetMeal = ({purchaseCommodityType}: OrderLine) => purchaseCommodityType === 2;
export const isExchange = ({purchaseCommodityType}: OrderLine) => purchaseCommodityType === 4;

/** True for the other goods of a set meal or an exchange purchase that this line leads. */
export const isLedBy = (line: OrderLine, leader: OrderLine) =>
  isSecondary(line) && Boolean(leader.id) && idBehind(line.parentSkuId) === leader.id;

/** The price of one piece: of the highest step that the count reaches, else of the lowest. */
export function fnGetPriceAndAction(
  ladder: PriceLadder | null | undefined,
  count: number,
): {newPrice: number; newAction: number} {
  const steps = Object.entries(ladder ?? {})
    .map(([range, price]) => ({from: Number.parseFloat(range), price: Number(price)}))
    .sort((one, other) => one.from - other.from);
  const newAction = Math.max(0, steps.filter(({from}) => from <= count).length - 1);
  return {newPrice: steps[newAction]?.price ?? 0, newAction};
}

type GoodsLadder = {limitValue: number; list: LadderGoods[]};

/** The thresholds of a gift or exchange activity that a measure reaches. */
const reachedLadders = (activity: LeadingActivity, measure: number): GoodsLadder[] =>
  ((activity.ladders ?? []) as GoodsLadder[]).filter(
    ({limitValue, list}) => Array.isArray(list) && Number(limitValue) <= measure,
  );

/** Thresholds are pieces for some kinds of an activity, money for the others. */
const measureOf = ({count, estimatePrice = 0}: OrderLine, {concreteType}: LeadingActivity) =>
  [8, 9, 10].includes(Number(concreteType)) ? count : multiplyMoney(count, estimatePrice);

const GIFTS = ACTIVITY_NAME_TO_NUMBER.giveProduct;
const EXCHANGE = ACTIVITY_NAME_TO_NUMBER.fullSwap;

const activitiesOf = ({topActivityDetail, activityDetails}: OrderLine): LeadingActivity[] => [
  ...(topActivityDetail ? [topActivityDetail] : []),
  ...(activityDetails ?? []),
];

/** The gifts that the line's count earns. */
export const fnInitGift = (line: OrderLine): LadderGoods[] =>
  activitiesOf(line)
    .filter(({activityType}) => activityType === GIFTS)
    .flatMap(activity => reachedLadders(activity, line.count))
    .flatMap(({list}) => list);

/** The gifts that go into the order: those of the highest threshold reached. */
export function earnedGifts(line: OrderLine): LadderGoods[] {
  const {topActivityDetail: top, activityDetails = []} = line;
  const activity =
    top?.activityType === GIFTS
      ? top
      : activityDetails.filter(({activityType}) => activityType === GIFTS).at(-1);
  if (!activity) return [];
  const reached = reachedLadders(activity, measureOf(line, activity));
  const highest = reached.sort((one, other) => one.limitValue - other.limitValue).at(-1);
  return (highest?.list ?? []).filter(({skuId}) => skuId);
}

/** The SKUs that the leading line of an exchange purchase lets the buyer take. */
export function fnGetLimtArr(leader: OrderLine): number[] {
  const allowedBy = (activities: LeadingActivity[]) =>
    activities
      .filter(({activityType}) => activityType === EXCHANGE)
      .flatMap(activity => reachedLadders(activity, measureOf(leader, activity)))
      .flatMap(({list}) => list.map(({skuId}) => fnGetSkuId(skuId)));
  const allowed = allowedBy(leader.activityDetails ?? []);
  return allowed.length ? allowed : allowedBy(leader.topActivityDetail ? [leader.topActivityDetail] : []);
}
