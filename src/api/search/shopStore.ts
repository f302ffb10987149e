import {get, post} from '../endpoint';

export const getSearchShopStoreGetArea = get('/search/shop/store/getArea');
export const getSearchShopStoreGetBrand = get('/search/shop/store/getBrand');
export const getSearchShopStoreGetCommodityDetail = get('/search/shop/store/getCommodityDetail');
export const getSearchShopStoreGetCommodityDetailBySkuId = get(
  '/search/shop/store/getCommodityDetailBySkuId',
);
export const getSearchShopStoreGetCommodityMaxPrice = get('/search/shop/store/getCommodityMaxPrice');
export const getSearchShopStoreGetCustomerAttributeByCategoryId = get(
  '/search/shop/store/getCustomerAttributeByCategoryId',
);
export const getSearchShopStoreGetCustomerCategoryTree = get('/search/shop/store/getCustomerCategoryTree');
export const getSearchShopStoreGetCustomerCommodityDetail = get(
  '/search/shop/store/getCustomerCommodityDetail',
);
export const getSearchShopStoreGetCustomerCommodityDetailBySkuId = get(
  '/search/shop/store/getCustomerCommodityDetailBySkuId',
);
export const postSearchShopMroGetCommodityList = post('/search/shop/mro/getCommodityList');
export const postSearchShopStoreGetCommodityList = post('/search/shop/store/getCommodityList');
export const postSearchShopStoreGetCustomerCommodityList = post(
  '/search/shop/store/getCustomerCommodityList',
);
