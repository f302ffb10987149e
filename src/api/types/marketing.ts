import type {PlainRecord} from '../endpoint';
import type {CityFilter} from './area';
import type {Commodity, PriceLadder} from './commodity';
import type {Digits, Milliseconds} from './common';

/** Goods that are sold or given along with others. */
export type CompanionGoods = {
  id: number;
  productId: number;
  skuId?: number;
  productName?: string;
  productImgUrl: string;
  price: number;
  /** How many pieces. */
  num: number;
};

/** What is given along, or what a set meal adds, for the amount or count that earns it. */
export type CompanionGroup = {
  groupNo: number;
  groupPrice: number;
  limitValue: number;
  goodsSubsidiaryGroupDetailsList: CompanionGoods[];
};

/** The coupons that an amount earns. */
export type GivenCouponGroup = {
  limitValue: number;
  list: {id: number; num: number; denomination: number; useConditionMoney: number; typeName: string}[];
};

/** Goods of a marketing activity, as its card shows them. */
export type ActivityGoods = {
  id: number;
  productId: number;
  productName: string;
  productImgUrl: string;
  skuId?: number;
  price: number;
  /** 0 for what is free; missing where the activity leaves the price as it is. */
  activityPrice?: number;
  preferentialPrice?: number;
  label?: string[];
  /** How many were sold in the activity. */
  hasSold?: number;
  goodsSubsidiaryGroupList?: CompanionGroup[];
  giveCouponList?: GivenCouponGroup[];
};

/** An activity that goods are sold under. */
export type GoodsActivity = {
  id: number;
  activityType: number;
  activityName: string;
  startTime: Milliseconds;
  endTime: Milliseconds;
  allowCoupon: number;
  /** A combination: so many pieces for this price. */
  activityDefined?: {num?: number; price?: number};
};

/** Goods on an activity page, with the activities that they are sold under. */
export type ActivityPageGoods = Omit<ActivityGoods, 'label'> & {
  label?: string | string[];
  unit?: string;
  restrictTotalNum?: number;
  /** What earns a gift: 1 an amount, else a number of pieces. */
  giveType?: number;
  secKillStartTime?: Milliseconds;
  secKillEndTime?: Milliseconds;
  activityList?: GoodsActivity[];
};

/** A coupon on an activity page. */
export type ActivityPageCoupon = {
  id: number;
  denomination: number;
  useConditionMoney: number;
  /** 1 platform, 2 merchant. */
  belongType: number;
  /** 0: nobody is logged in, 1: not for this user, 3: the user has it. */
  canReceive: number;
};

/** What an activity page shows, by the name of its section. */
export type ActivityPageRows = Record<string, ActivityPageGoods[] | undefined> & {
  coupon?: ActivityPageCoupon[];
};

/** An activity that goods take part in. */
export type ActivityTag = {
  activityId: number;
  /**
   * 1 special offer, 2 plummet, 3 discount, 4 by quantity, 5 by amount, 6 gifts, 7 more pieces,
   * 8 combination, 9 group purchase, 11 bargain, 12 seckill, 13 exchange purchase, 14 pre-sale,
   * 15 set meal, 16 trial.
   */
  activityType: number;
  concreteType?: number;
  /** 1 platform, 2 merchant. */
  belongType: number;
  preferentialTag: string;
  preferentialTagDesc?: string;
  preferentialTagDescs?: unknown[];
  /** It has a page with its goods. */
  jumpToProductPage?: boolean;
  /** Gifts and exchange goods: the goods by limit. Reductions: threshold to value. */
  ladders?: ({limitValue: number; list: PlainRecord[]} | Record<string, number>)[];
  /** Most pieces per buyer; 0 or missing: no limit. */
  restrictNum?: number;
  specialMap?: {countdown?: number};
  startTime: Milliseconds;
  endTime: Milliseconds;
  /** 1: coupons may be used along with it. */
  canUseCoupon?: number;
  /** The team of a group purchase. */
  recordId?: number;
};

/** Names one activity and the SKU that it is asked for. */
export type ActivityQuery = {shopId?: number; activityId: number; belongType: number; skuId: number};

export type ActivityCommodity = Omit<Commodity, 'id' | 'name' | 'min'> & {
  productId: number;
  productName: string;
  skuId?: number;
  price: number;
  originalPrice?: number;
};

/** The goods that one activity covers. */
export type ActivityCommodities = {
  activityName: string;
  activityDescription: string;
  startTime: Milliseconds;
  endTime: Milliseconds;
  commodityList: ActivityCommodity[];
};

export type SetMeal = {
  groupNo: number;
  goodsList: {
    productId: number;
    productName: string;
    productImgUrl: string;
    skuId: number;
    num: number;
    /** What is chosen of it, as "炭黑". */
    type?: string;
  }[];
  totalNum: number;
  totalAmount: number;
  discountAmount: number;
};

/** What goods cost under their activities, and which coupons go with them. */
export type ActivityPrices = {
  promotionPrice?: Digits;
  preferentialPrice?: Digits;
  preferentialSkuId?: number;
  tagDetailList: ActivityTag[];
  couponList: OfferedCoupon[];
  canUseCoupon?: number;
  seckillStartTime?: Milliseconds;
  seckillEndTime?: Milliseconds;
};

export type Coupon = {
  name: string;
  /** 1 platform, 2 merchant. */
  belongType: number;
  /** The amount taken off. */
  denomination: number;
  /** The order amount from which the coupon applies. */
  useConditionMoney: number;
  useConditionDesc?: string;
  validTimeStart?: Milliseconds;
  validTimeEnd?: Milliseconds;
};

/** A coupon that the user may take. */
export type OfferedCoupon = Coupon & {
  couponId: number;
  /** 3: already received. */
  completeReceive: number;
};

/** A coupon that the user has just been given. */
export type ReceivedCoupon = Coupon & {
  id: number;
  releaseTimeEnd?: Milliseconds;
  brandIds?: number[];
  categoryIds?: number[];
  productIds?: number[];
};

/** A coupon in the member's collection. */
export type MemberCoupon = Coupon & {
  couponId: number;
  code: string;
  effectiveTimeEnd: Milliseconds;
  creatTime: Milliseconds;
  /** Days after receipt at which the coupon lapses. */
  invalidDay?: number;
};

/** A coupon that the order in preparation can use. */
export type OrderCoupon = Coupon & {
  id: number;
  code?: string;
  /** 2: valid for the whole shop; else for the SKUs listed. */
  type: number;
  memberId: number;
  roleId: number;
  suitableSkuIdList?: number[];
  /** Chosen in advance. */
  select?: boolean;
  invalidDay?: number;
};

export type GoodsAreaQuery = CityFilter & {
  shopId?: Digits;
  /** The goods area of the template; 3: the goods that `idInList` names. */
  type?: Digits;
  current: Digits;
  pageSize: Digits;
  memberId?: Digits;
  memberRoleId?: Digits;
  roleId?: Digits;
  categoryId?: Digits;
  customerCategoryId?: Digits;
  idInList?: Digits[] | string;
};

export type GroupPurchase = {
  /** The logged-in user belongs to the group. */
  isJoin: boolean;
  endTime: Milliseconds;
  /** People still missing. */
  num: number;
  /** 1: the group is open. */
  status: number;
  /** Size of a full group. */
  assembleNum: number;
  itemList: {logo: string}[];
};

export type OpenGroup = {
  id: number;
  memberName: string | null;
  logo: string;
  num: number;
  endTime: Milliseconds;
  inviteButton: boolean;
};

/** One order line whose price under the activities is wanted. */
export type PriceCalculateItem = {
  shopId?: number;
  productId: number;
  skuId: number;
  commodityType: number;
  parentSkuId: number | '';
  quantity: number;
  upperMemberId: number;
  upperRoleId: number;
  /** The set meal that the line belongs to. */
  groupNo: number | string;
  joinGroup: boolean;
  /** Activities that don't apply to the line. */
  notJoinList: {activityType: number}[];
  /** The line's id in the purchase list. */
  purchaseId: number;
};

/** The first of the four prices that is set counts. */
type PriceCandidates = {groupHandPrice?: number; handPrice?: number; basePrice?: number; goodsPrice?: number};

export type PriceCalculateResult = PriceCandidates & {
  purchaseId: number;
  skuId: number;
  /** Most pieces allowed: missing for no limit, 0 when the line can't be bought. */
  enableQuantity?: number;
  saleTotalAmount: number;
  setMealList?: (PriceCandidates & {id: number; num: number})[];
  giveList?: (PlainRecord & {name?: string; num?: number; unitPrice?: PriceLadder})[];
};

export type ActivityPricesQuery = {
  shopId?: number;
  categoryId?: number;
  brandId?: number;
  productId: number;
  memberId: number;
  roleId: number;
  skuId?: number;
  filterGroup?: boolean;
  /** 1 goods of a store, 2 of a channel. */
  commodityType: 1 | 2;
};

/** Asks whether so many pieces may be bought. */
export type QuantityCheck = {
  /** 1 put into the purchase list, 2 buy. */
  operateType: 1 | 2;
  shopId?: number;
  productId: number;
  skuId: number;
  /** 1 goods of a store, 2 of a channel. */
  commodityType: 1 | 2;
  quantity: number;
  upperMemberId: number;
  upperRoleId: number;
};
