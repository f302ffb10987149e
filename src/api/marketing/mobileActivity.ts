import {get, post} from '../endpoint';

export const getMarketingMobileActivityGoodsAreaAdorn = get('/marketing/mobile/activity/goodsAreaAdorn');
export const postMarketingMobileActivityMerchantActivityPageAdorn = post(
  '/marketing/mobile/activity/merchantActivityPageAdorn',
);
export const postMarketingMobileActivityPlatformActivityPageAdorn = post(
  '/marketing/mobile/activity/platformActivityPageAdorn',
);
export const getMarketingMobileActivityStoreActivityCardAdorn = get(
  '/marketing/mobile/activity/storeActivityCardAdorn',
);
export const getMarketingMobileActivityActivityCardAdorn = get(
  '/marketing/mobile/activity/activityCardAdorn',
);
export const getMarketingMobileActivityChancelGoodsAreaAdorn = get(
  '/marketing/mobile/activity/chancelGoodsAreaAdorn',
);
export const postMarketingMobileActivityActivityCardGiveCouponAdorn = post(
  '/marketing/mobile/activity/activityCardGiveCouponAdorn',
);
