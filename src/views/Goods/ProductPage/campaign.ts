import type {ActivityPrices, ActivityTag, OfferedCoupon} from '@/api/types/marketing';
import {type Moment, toDate} from '@/services/moments';
import {ACTIVITY_GROUPPURCHASE_NUMBER, ACTIVITY_SETMEAL_NUMBER} from '@/services/order/activityKinds';

/** A coupon that goes with the goods. `status`: 1 the buyer has it. */
export type GoodsCoupon = Omit<OfferedCoupon, 'couponId' | 'completeReceive'> & {id: number; status: 0 | 1};

/** The activities and coupons of one SKU. */
export type MarketingCampaign = {
  couponList: GoodsCoupon[];
  tagDetailList: ActivityTag[];
  canUseCoupon?: number;
  promotionPrice: number;
  preferentialPrice: number;
  /** The SKU that the activities favour. */
  preferentialSkuId?: number;
  /** Today's window of a flash sale; null without one. */
  seckillStartTime: number | null;
  seckillEndTime: number | null;
  /** It can be bought in a set meal. */
  isPackage: boolean;
};

const RECEIVED = 3;

/** The time of day of one moment, on the day of another. */
function onDayOf(day: number, moment: Moment | undefined): number | null {
  if (!moment) return null;
  const time = toDate(moment);
  return new Date(day).setHours(time.getHours(), time.getMinutes(), time.getSeconds(), 0);
}

export function campaignOf(reply: ActivityPrices | null, serverTime = Date.now()): MarketingCampaign {
  const {couponList, tagDetailList, promotionPrice, preferentialPrice, ...more} =
    reply ?? ({} as Partial<ActivityPrices>);
  const tags = tagDetailList ?? [];
  return {
    couponList: (couponList ?? []).map(({couponId, completeReceive, ...coupon}) => ({
      ...coupon,
      id: couponId,
      status: completeReceive === RECEIVED ? 1 : 0,
    })),
    tagDetailList: tags,
    canUseCoupon: more.canUseCoupon,
    // As a text a price of nothing would count as one: "0.00".
    promotionPrice: Number(promotionPrice ?? 0),
    preferentialPrice: Number(preferentialPrice ?? 0),
    preferentialSkuId: more.preferentialSkuId,
    seckillStartTime: onDayOf(serverTime, more.seckillStartTime),
    seckillEndTime: onDayOf(serverTime, more.seckillEndTime),
    isPackage: tags.some(({activityType}) => activityType === ACTIVITY_SETMEAL_NUMBER),
  };
}

/** The first activity of a kind, by its number in `services/order/activityKinds`. */
export const tagOf = (campaign: MarketingCampaign | undefined, kind: number): ActivityTag | undefined =>
  campaign?.tagDetailList.find(({activityType}) => activityType === kind);

/** How many buyers make a group; 0 without a group purchase. */
export const groupSizeOf = (campaign: MarketingCampaign | undefined): number =>
  Number(/\d+/.exec(tagOf(campaign, ACTIVITY_GROUPPURCHASE_NUMBER)?.preferentialTagDesc ?? '')?.[0] ?? 0);

type Activity = Partial<Pick<ActivityTag, 'activityType' | 'activityId' | 'belongType'>>;

/** The set-meal activity of the goods: the one that the buyer comes from, else their own. */
export function setMealActivityOf(
  arrival: Activity,
  campaign: MarketingCampaign | undefined,
): Activity | undefined {
  const own = tagOf(campaign, ACTIVITY_SETMEAL_NUMBER);
  if (arrival.activityType !== ACTIVITY_SETMEAL_NUMBER || !arrival.activityId) return own;
  return {activityId: arrival.activityId, belongType: arrival.belongType ?? own?.belongType};
}
