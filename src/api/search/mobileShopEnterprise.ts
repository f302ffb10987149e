import {get, post} from '../endpoint';

export const getSearchMobileShopEnterpriseGetFirstCategory = get(
  '/search/mobile/shop/enterprise/getFirstCategory',
);
export const postSearchMobileShopEnterpriseGetCommodityList = post(
  '/search/mobile/shop/enterprise/getCommodityList',
);
export const getSearchMobileShopEnterpriseGetBrand = get('/search/mobile/shop/enterprise/getBrand');
export const getSearchMobileShopEnterpriseGetCategoryTree = get(
  '/search/mobile/shop/enterprise/getCategoryTree',
);
export const getSearchMobileShopEnterpriseGetBrandByFirstCategory = get(
  '/search/mobile/shop/enterprise/getBrandByFirstCategory',
);
export const postSearchMobileShopEnterpriseGetCategoryBrand = post(
  '/search/mobile/shop/enterprise/getCategoryBrand',
);
export const getSearchMobileShopEnterpriseGetPinyinSortBrand = get(
  '/search/mobile/shop/enterprise/getPinyinSortBrand',
);
export const getSearchMobileShopEnterpriseGetAttributeByCategoryId = get(
  '/search/mobile/shop/enterprise/getAttributeByCategoryId',
);
export const getSearchMobileShopEnterpriseGetArea = get('/search/mobile/shop/enterprise/getArea');
export const postSearchMobileShopEnterpriseGetBrandList = post('/search/mobile/shop/enterprise/getBrandList');
