import {get} from '../endpoint';

export const getMarketingAbilityActivityExecuteMerchantDetail = get(
  '/marketing/ability/activity/execute/merchant/detail',
);
export const getMarketingAbilityActivityExecuteMerchantDetailGoodsExecuteDetailPage = get(
  '/marketing/ability/activity/execute/merchant/detail/goods/execute/detail/page',
);
export const getMarketingAbilityActivityExecuteMerchantDetailGoodsPage = get(
  '/marketing/ability/activity/execute/merchant/detail/goods/page',
);
export const getMarketingAbilityActivityExecuteMerchantPage = get(
  '/marketing/ability/activity/execute/merchant/page',
);
export const getMarketingAbilityActivityExecutePlatformDetail = get(
  '/marketing/ability/activity/execute/platform/detail',
);
export const getMarketingAbilityActivityExecutePlatformDetailGoodsExecuteDetailPage = get(
  '/marketing/ability/activity/execute/platform/detail/goods/execute/detail/page',
);
export const getMarketingAbilityActivityExecutePlatformDetailGoodsPage = get(
  '/marketing/ability/activity/execute/platform/detail/goods/page',
);
export const getMarketingAbilityActivityExecutePlatformPage = get(
  '/marketing/ability/activity/execute/platform/page',
);
