import {get, post} from '../endpoint';

export const getSearchMobileShopStoreGetCustomerCategoryTree = get(
  '/search/mobile/shop/store/getCustomerCategoryTree',
);
export const postSearchMobileShopStoreGetCommodityList = post('/search/mobile/shop/store/getCommodityList');
export const getSearchMobileShopStoreGetBrand = get('/search/mobile/shop/store/getBrand');
export const getSearchMobileShopStoreGetCommodityDetail = get('/search/mobile/shop/store/getCommodityDetail');
export const getSearchMobileShopStoreGetCommodityDetailBySkuId = get(
  '/search/mobile/shop/store/getCommodityDetailBySkuId',
);
export const getSearchMobileShopStoreGetCustomerAttributeByCategoryId = get(
  '/search/mobile/shop/store/getCustomerAttributeByCategoryId',
);
export const getSearchMobileShopStoreGetCommodityMaxPrice = get(
  '/search/mobile/shop/store/getCommodityMaxPrice',
);
export const getSearchMobileShopStoreGetArea = get('/search/mobile/shop/store/getArea');
export const postSearchMobileShopStoreGetCategoryByCommodityId = post(
  '/search/mobile/shop/store/getCategoryByCommodityId',
);
