import {get, post} from '../endpoint';

export const getSearchShopSelfGetArea = get('/search/shop/self/getArea');
export const getSearchShopSelfGetBrand = get('/search/shop/self/getBrand');
export const getSearchShopSelfGetCommodityMaxPrice = get('/search/shop/self/getCommodityMaxPrice');
export const getSearchShopSelfGetCustomerAttributeByCategoryId = get(
  '/search/shop/self/getCustomerAttributeByCategoryId',
);
export const getSearchShopSelfGetCustomerCategoryTree = get('/search/shop/self/getCustomerCategoryTree');
export const postSearchShopSelfGetCommodityList = post('/search/shop/self/getCommodityList');
export const postSearchShopSelfGetCustomerCommodityList = post('/search/shop/self/getCustomerCommodityList');
export const postSearchShopSelfGetCustomerScoreCommodityList = post(
  '/search/shop/self/getCustomerScoreCommodityList',
);
export const postSearchShopSelfGetScoreCommodityList = post('/search/shop/self/getScoreCommodityList');
