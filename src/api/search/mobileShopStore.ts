import {get, post} from '../endpoint';
import type {Brand, Category, Commodity, CommodityDetail, CommoditySearch} from '../types/commodity';
import type {Digits, Page} from '../types/common';

export const getSearchMobileShopStoreGetCustomerCategoryTree = get<{storeId: Digits}, Category[]>(
  '/search/mobile/shop/store/getCustomerCategoryTree',
);
export const postSearchMobileShopStoreGetCommodityList = post<
  CommoditySearch & {storeId: Digits},
  Page<Commodity>
>('/search/mobile/shop/store/getCommodityList');
export const getSearchMobileShopStoreGetBrand = get<{storeId: Digits}, Brand[]>(
  '/search/mobile/shop/store/getBrand',
);
export const getSearchMobileShopStoreGetCommodityDetail = get<{commodityId: Digits}, CommodityDetail>(
  '/search/mobile/shop/store/getCommodityDetail',
);
export const getSearchMobileShopStoreGetCommodityDetailBySkuId = get<
  {commoditySkuId: Digits},
  CommodityDetail
>('/search/mobile/shop/store/getCommodityDetailBySkuId');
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
