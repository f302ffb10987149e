import type {ActivityTag} from '@/api/types/marketing';

/** One line of an order on its way to checkout. Its writers fill in what they know. */
export type OrderLine = {
  /** The vendor. */
  memberId: number;
  memberRoleId: number;
  skuId: number | string;
  count: number;
  topActivityDetail?: ActivityTag;
  activityDetails?: ActivityTag[];
  [field: string]: unknown;
};

/** The lines by vendor, under "shopId_" and the vendor's member id. */
export type OrderLinesByShop = Record<string, OrderLine[]>;

export const shopKey = (memberId: number | string) => `shopId_${memberId}`;
