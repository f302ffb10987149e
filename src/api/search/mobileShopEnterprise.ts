import {get, type NoArgument, post} from '../endpoint';
import type {CityFilter} from '../types/area';
import type {Brand, Category, Commodity, CommoditySearch} from '../types/commodity';
import type {Digits, Page, Paging} from '../types/common';

export const getSearchMobileShopEnterpriseGetFirstCategory = get<NoArgument, Category[]>(
  '/search/mobile/shop/enterprise/getFirstCategory',
);
export const postSearchMobileShopEnterpriseGetCommodityList = post<CommoditySearch, Page<Commodity>>(
  '/search/mobile/shop/enterprise/getCommodityList',
);
export const getSearchMobileShopEnterpriseGetBrand = get<NoArgument, Brand[]>(
  '/search/mobile/shop/enterprise/getBrand',
);
export const getSearchMobileShopEnterpriseGetCategoryTree = get<NoArgument, Category[]>(
  '/search/mobile/shop/enterprise/getCategoryTree',
);
export const getSearchMobileShopEnterpriseGetBrandByFirstCategory = get<
  {customerCategoryId: Digits},
  Brand[]
>('/search/mobile/shop/enterprise/getBrandByFirstCategory');
export const postSearchMobileShopEnterpriseGetCategoryBrand = post<
  Paging & CityFilter & {idList: number[]},
  (Category & {brandResponseList: Brand[]})[]
>('/search/mobile/shop/enterprise/getCategoryBrand');
export const getSearchMobileShopEnterpriseGetPinyinSortBrand = get(
  '/search/mobile/shop/enterprise/getPinyinSortBrand',
);
export const getSearchMobileShopEnterpriseGetAttributeByCategoryId = get(
  '/search/mobile/shop/enterprise/getAttributeByCategoryId',
);
export const getSearchMobileShopEnterpriseGetArea = get('/search/mobile/shop/enterprise/getArea');
export const postSearchMobileShopEnterpriseGetBrandList = post('/search/mobile/shop/enterprise/getBrandList');
