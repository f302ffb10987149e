import {PublicApi} from '@/api';
import type {ActivityGoods, ReceivedCoupon} from '@/api/types/marketing';
import type {MarketingName} from '@/api/types/template';
import type {ApiReply} from '@/services/request';
import {LAYOUT_TYPE, type LayoutType} from '@/stores/shopTypes';

export type MarketingHome = 'client' | 'channel' | 'self' | 'shop';

type Home = {
  ask: (query: {ids: number[] | string}) => Promise<ApiReply<ActivityGoods[]>>;
  /** Kinds whose ids are sent as a list, not joined to one text. */
  listed: 'all' | MarketingName[];
  /** What is asked for one after another, coupons last. Everything else goes out at once. */
  inTurn: 'nothing' | 'blocks' | 'blocksAndCoupons';
  /** Only a logged-in buyer is given coupons. */
  needsLogin: boolean;
  /** Up to when a coupon's days are counted. */
  couponEnd: keyof Pick<ReceivedCoupon, 'releaseTimeEnd' | 'validTimeEnd'>;
  /** A card whose goods are gone is left out. */
  hidesEmpty: boolean;
  layoutType: LayoutType;
};

const activityCards: Home['ask'] = query => PublicApi.getMarketingMobileActivityActivityCardAdorn(query);
const storeActivityCards: Home['ask'] = query =>
  PublicApi.getMarketingMobileActivityStoreActivityCardAdorn(query);

/** What differs between the pages that show marketing cards and hand out coupons. */
export const HOMES: Record<MarketingHome, Home> = {
  client: {
    ask: activityCards,
    listed: ['setMeal'],
    inTurn: 'nothing',
    needsLogin: true,
    couponEnd: 'validTimeEnd',
    hidesEmpty: true,
    layoutType: LAYOUT_TYPE.client,
  },
  channel: {
    ask: activityCards,
    listed: ['setMeal', 'fullQuantityDiscount'],
    inTurn: 'nothing',
    needsLogin: false,
    couponEnd: 'releaseTimeEnd',
    hidesEmpty: false,
    layoutType: LAYOUT_TYPE.client,
  },
  self: {
    ask: storeActivityCards,
    listed: ['setMeal'],
    inTurn: 'blocksAndCoupons',
    needsLogin: true,
    couponEnd: 'releaseTimeEnd',
    hidesEmpty: false,
    layoutType: LAYOUT_TYPE.own,
  },
  shop: {
    ask: storeActivityCards,
    listed: 'all',
    inTurn: 'blocks',
    needsLogin: true,
    couponEnd: 'releaseTimeEnd',
    hidesEmpty: true,
    layoutType: LAYOUT_TYPE.shop,
  },
};
