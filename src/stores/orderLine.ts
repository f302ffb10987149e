import type {CommodityLogistics, CommoditySource} from '@/api/types/commodity';
import type {ActivityTag} from '@/api/types/marketing';

/** The activity that a line is sold under. A line without one leaves the fields empty. */
export type LeadingActivity = Partial<Omit<ActivityTag, 'concreteType'>> & {
  /** 8, 9 and 10: what earns a gift is counted in pieces, else in money. */
  concreteType?: number | null;
  /** So many pieces for this price. */
  combination?: {num?: number; price?: number} | null;
  /** The goods that earn the gifts. */
  activityGoods?: {productId: number; skuId: number};
};

/** One line of an order on its way to checkout. Its writers fill in what they know. */
export type OrderLine = CommoditySource & {
  /** The line's id in the purchase list, 0 when it does not come from there. */
  id?: number;
  /** The vendor. */
  memberId: number;
  memberRoleId: number;
  memberName?: string;
  skuId: number | string;
  commodityId?: number;
  name?: string;
  commodityLogo?: string;
  brand?: {name?: string};
  customerCategory?: {name?: string};
  count: number;
  minOrder?: number;
  stockCount?: number;
  unitName?: string;
  /** 1 spot, 2 consulting, 3 points, 4 gift. */
  priceType?: number;
  /** The price of one piece before checkout works the activities out. */
  estimatePrice?: number;
  newPrice?: number;
  saleTotalAmount?: number;
  isMain?: boolean;
  logistics?: CommodityLogistics;
  topActivityDetail?: LeadingActivity;
  activityDetails?: ActivityTag[];
  [field: string]: unknown;
};

/** The lines by vendor, under "shopId_" and the vendor's member id. */
export type OrderLinesByShop = Record<string, OrderLine[]>;

export const shopKey = (memberId: number | string) => `shopId_${memberId}`;
