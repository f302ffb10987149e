import type {CommodityDetail, PriceLadder, SkuAttribute} from './commodity';
import type {Digits} from './common';
import type {ActivityTag} from './marketing';

/** One line of the purchase list. */
export type PurchaseRecord = {
  id: number;
  count: number;
  stockCount?: Digits;
  isPublish: boolean;
  /** Factor of the member price. */
  parameter?: number;
  /** Of a set meal or an exchange purchase: the line that leads it. */
  isMain?: boolean;
  setMealId?: number | string;
  purchaseCommodityType: PurchaseCommodityType;
  /** Order amount from which the vendor delivers free of charge. */
  orderAmount?: number;
  channelCommodityId?: number;
  goodsCartResponse?: {topActivityDetail?: ActivityTag | null; activityDetails?: ActivityTag[] | null};
  commodityUnitPrice: {
    id: number;
    unitPrice: PriceLadder;
    attributeAndValueList: SkuAttribute[];
    commodity: CommodityDetail;
  };
};

/** 1 ordinary goods, 2 set meal, 3 seckill goods, 4 exchange purchase. */
export type PurchaseCommodityType = 1 | 2 | 3 | 4;

/** Goods that go into the purchase list together. */
export type PurchaseBatchLine = {
  /** 0 for a new line; the goods' id when an order is bought again. */
  id: number;
  commodityUnitPriceId: number;
  count: number;
  setMealId?: number | string;
  setMealName?: string;
  isMain?: boolean;
  purchaseCommodityType?: PurchaseCommodityType;
  /** The SKU of the leading line, on the other lines. */
  parentSkuId?: number;
};
