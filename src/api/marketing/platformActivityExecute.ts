/*
 * Binds `get` to the reading of platform activities under execution: a page, a detail and, within
 * the detail, its goods. Nothing here changes data.
 */
import {get} from '../endpoint';

export const getMarketingPlatformActivityExecuteDetail = get('/marketing/platform/activity/execute/detail');
/**
 * One level deeper than the goods page below, hence `execute/detail` twice in the path.
 */
export const getMarketingPlatformActivityExecuteDetailGoodsExecuteDetailPage = get(
  '/marketing/platform/activity/execute/detail/goods/execute/detail/page',
);
export const getMarketingPlatformActivityExecuteDetailGoodsPage = get(
  '/marketing/platform/activity/execute/detail/goods/page',
);
export const getMarketingPlatformActivityExecutePage = get('/marketing/platform/activity/execute/page');
