import {get, post} from '../endpoint';

export const getSearchCommodityTemplateGetBrandList = get('/search/commodity/template/getBrandList');
export const postSearchCommodityTemplateSearchCommodityList = post(
  '/search/commodity/template/searchCommodityList',
);
export const getSearchCommodityTemplateGetFirstCategoryListByMemberId = get(
  '/search/commodity/template/getFirstCategoryListByMemberId',
);
