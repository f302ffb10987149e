import {get, post} from '../endpoint';

export const getSearchMobileShopChannelGetCustomerCategoryTree = get(
  '/search/mobile/shop/channel/getCustomerCategoryTree',
);
export const postSearchMobileShopChannelGetCommodityList = post(
  '/search/mobile/shop/channel/getCommodityList',
);
export const getSearchMobileShopChannelGetBrand = get('/search/mobile/shop/channel/getBrand');
export const getSearchMobileShopChannelGetCommodityDetail = get(
  '/search/mobile/shop/channel/getCommodityDetail',
);
export const getSearchMobileShopChannelGetCommodityDetailBySkuId = get(
  '/search/mobile/shop/channel/getCommodityDetailBySkuId',
);
export const getSearchMobileShopChannelGetCustomerAttributeByCategoryId = get(
  '/search/mobile/shop/channel/getCustomerAttributeByCategoryId',
);
export const getSearchMobileShopChannelGetArea = get('/search/mobile/shop/channel/getArea');
export const getSearchMobileShopChannelGetCommodityMaxPrice = get(
  '/search/mobile/shop/channel/getCommodityMaxPrice',
);
