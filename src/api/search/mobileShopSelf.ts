import {get, post} from '../endpoint';

export const getSearchMobileShopSelfGetCustomerCategoryTree = get(
  '/search/mobile/shop/self/getCustomerCategoryTree',
);
export const postSearchMobileShopSelfGetCommodityList = post('/search/mobile/shop/self/getCommodityList');
export const getSearchMobileShopSelfGetBrand = get('/search/mobile/shop/self/getBrand');
export const getSearchMobileShopSelfGetCustomerAttributeByCategoryId = get(
  '/search/mobile/shop/self/getCustomerAttributeByCategoryId',
);
export const getSearchMobileShopSelfGetCommodityMaxPrice = get(
  '/search/mobile/shop/self/getCommodityMaxPrice',
);
export const getSearchMobileShopSelfGetArea = get('/search/mobile/shop/self/getArea');
export const postSearchMobileShopSelfGetScoreCommodityList = post(
  '/search/mobile/shop/self/getScoreCommodityList',
);
