import {get, post} from '../endpoint';
import type {Brand, Category, Commodity, CommoditySearch} from '../types/commodity';
import type {Digits, Page} from '../types/common';

export const getSearchMobileShopSelfGetCustomerCategoryTree = get<{memberId?: Digits}, Category[]>(
  '/search/mobile/shop/self/getCustomerCategoryTree',
);
export const postSearchMobileShopSelfGetCommodityList = post<
  CommoditySearch & {memberId?: Digits},
  Page<Commodity>
>('/search/mobile/shop/self/getCommodityList');
export const getSearchMobileShopSelfGetBrand = get<{memberId?: Digits}, Brand[]>(
  '/search/mobile/shop/self/getBrand',
);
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
