import {get} from '../endpoint';

export const getSearchShopChannelGetArea = get('/search/shop/channel/getArea');
export const getSearchShopChannelGetBrand = get('/search/shop/channel/getBrand');
export const getSearchShopChannelGetCustomerAttributeByCategoryId = get(
  '/search/shop/channel/getCustomerAttributeByCategoryId',
);
export const getSearchShopChannelGetCustomerCategoryTree = get(
  '/search/shop/channel/getCustomerCategoryTree',
);
