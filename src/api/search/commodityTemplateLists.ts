/*
 * Adds to commodityTemplate.ts the category tree, the second category level and the lists by
 * publish time and sold count.
 */
import {get, post} from '../endpoint';

export const getSearchCommodityTemplateGetCategoryTree = get('/search/commodity/template/getCategoryTree');
export const getSearchCommodityTemplateGetMemberIdByCategory = get(
  '/search/commodity/template/getMemberIdByCategory',
);
export const getSearchCommodityTemplateGetSecondCategoryListByMemberId = get(
  '/search/commodity/template/getSecondCategoryListByMemberId',
);
export const postSearchCommodityTemplateGetCommodityListByPublishTime = post(
  '/search/commodity/template/getCommodityListByPublishTime',
);
export const postSearchCommodityTemplateGetCommodityListBySoldCount = post(
  '/search/commodity/template/getCommodityListBySoldCount',
);
/**
 * Lies under /search/feign and not under the template paths above, though it ends in
 * searchCommodityList like the typed search in commodityTemplate.ts.
 */
export const postSearchFeignSearchCommodityList = post('/search/feign/searchCommodityList');
