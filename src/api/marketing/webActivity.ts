/*
 * Binds the web forms of the activity page and card calls. The paths equal the mobile ones but for
 * `web` in place of `mobile`, with the same methods, yet no types are named here.
 */
import {get, post} from '../endpoint';

export const getMarketingWebActivityActivityCardAdorn = get('/marketing/web/activity/activityCardAdorn');
/**
 * `chancel` is spelt this way in the mobile path too, so name and path keep it.
 */
export const getMarketingWebActivityChancelGoodsAreaAdorn = get(
  '/marketing/web/activity/chancelGoodsAreaAdorn',
);
export const getMarketingWebActivityGoodsAreaAdorn = get('/marketing/web/activity/goodsAreaAdorn');
export const getMarketingWebActivityStoreActivityCardAdorn = get(
  '/marketing/web/activity/storeActivityCardAdorn',
);
export const postMarketingWebActivityActivityCardGiveCouponAdorn = post(
  '/marketing/web/activity/activityCardGiveCouponAdorn',
);
/**
 * Page calls use `post`, while the card and area calls above use `get`.
 */
export const postMarketingWebActivityMerchantActivityPageAdorn = post(
  '/marketing/web/activity/merchantActivityPageAdorn',
);
export const postMarketingWebActivityPlatformActivityPageAdorn = post(
  '/marketing/web/activity/platformActivityPageAdorn',
);
