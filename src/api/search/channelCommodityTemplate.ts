/*
 * Binds the channel commodity search: brand and category lookups go through get, the search itself
 * through post.
 */
import {get, post} from '../endpoint';

export const getSearchChannelCommodityTemplateGetBrandList = get(
  '/search/channelCommodity/template/getBrandList',
);
/**
 * The first and second category levels have separate paths, both by member id.
 */
export const getSearchChannelCommodityTemplateGetFirstCategoryListByMemberId = get(
  '/search/channelCommodity/template/getFirstCategoryListByMemberId',
);
export const getSearchChannelCommodityTemplateGetSecondCategoryListByMemberId = get(
  '/search/channelCommodity/template/getSecondCategoryListByMemberId',
);
export const postSearchChannelCommodityTemplateSearchCommodityList = post(
  '/search/channelCommodity/template/searchCommodityList',
);
