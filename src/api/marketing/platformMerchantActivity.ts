/*
 * Binds `get` to the platform's view of merchant activities, with a page, a detail, its goods and
 * the lists of types and statuses. It has no `post`, so this group reads and does not change.
 */
import {get} from '../endpoint';

export const getMarketingPlatformMerchantActivityDetail = get('/marketing/platform/merchant/activity/detail');
export const getMarketingPlatformMerchantActivityDetailGoodsPage = get(
  '/marketing/platform/merchant/activity/detail/goods/page',
);
export const getMarketingPlatformMerchantActivityGetActivityTypeList = get(
  '/marketing/platform/merchant/activity/getActivityTypeList',
);
/**
 * Inner statuses alone are listed here, with no outer list as the platform activity group has.
 */
export const getMarketingPlatformMerchantActivityGetInnerStatusList = get(
  '/marketing/platform/merchant/activity/getInnerStatusList',
);
export const getMarketingPlatformMerchantActivityPage = get('/marketing/platform/merchant/activity/page');
