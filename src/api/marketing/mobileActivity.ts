import {get, type PlainRecord, post} from '../endpoint';
import type {Commodity} from '../types/commodity';
import type {Page} from '../types/common';
import type {ActivityGoods, ActivityPageRows, GoodsAreaQuery} from '../types/marketing';

export const getMarketingMobileActivityGoodsAreaAdorn = get<GoodsAreaQuery, Page<Commodity>>(
  '/marketing/mobile/activity/goodsAreaAdorn',
);
/** Takes the ids of the goods in each block of the page, by the block's name, and gives the goods. */
export const postMarketingMobileActivityMerchantActivityPageAdorn = post<PlainRecord, ActivityPageRows>(
  '/marketing/mobile/activity/merchantActivityPageAdorn',
);
/** Takes the ids of the goods in each block of the page, by the block's name, and gives the goods. */
export const postMarketingMobileActivityPlatformActivityPageAdorn = post<PlainRecord, ActivityPageRows>(
  '/marketing/mobile/activity/platformActivityPageAdorn',
);
export const getMarketingMobileActivityStoreActivityCardAdorn = get<
  {ids: number[] | string},
  ActivityGoods[]
>('/marketing/mobile/activity/storeActivityCardAdorn');
export const getMarketingMobileActivityActivityCardAdorn = get<{ids: number[] | string}, ActivityGoods[]>(
  '/marketing/mobile/activity/activityCardAdorn',
);
export const getMarketingMobileActivityChancelGoodsAreaAdorn = get<GoodsAreaQuery, Page<Commodity>>(
  '/marketing/mobile/activity/chancelGoodsAreaAdorn',
);
export const postMarketingMobileActivityActivityCardGiveCouponAdorn = post(
  '/marketing/mobile/activity/activityCardGiveCouponAdorn',
);
