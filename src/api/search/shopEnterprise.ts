import {get, post} from '../endpoint';

export const getSearchShopEnterpriseGetArea = get('/search/shop/enterprise/getArea');
export const getSearchShopEnterpriseGetAttributeByCategoryId = get(
  '/search/shop/enterprise/getAttributeByCategoryId',
);
export const getSearchShopEnterpriseGetBrand = get('/search/shop/enterprise/getBrand');
export const getSearchShopEnterpriseGetCategoryTree = get('/search/shop/enterprise/getCategoryTree');
export const postSearchShopEnterpriseGetCommodityList = post('/search/shop/enterprise/getCommodityList');
