import {get, post} from '../endpoint';
import type {Brand, Category, Commodity, CommodityDetail, CommoditySearch} from '../types/commodity';
import type {Digits, Page} from '../types/common';

export const getSearchMobileShopChannelGetCustomerCategoryTree = get<{channelMemberId?: Digits}, Category[]>(
  '/search/mobile/shop/channel/getCustomerCategoryTree',
);
export const postSearchMobileShopChannelGetCommodityList = post<
  CommoditySearch & {channelMemberId?: Digits},
  Page<Commodity>
>('/search/mobile/shop/channel/getCommodityList');
export const getSearchMobileShopChannelGetBrand = get<{channelMemberId?: Digits}, Brand[]>(
  '/search/mobile/shop/channel/getBrand',
);
export const getSearchMobileShopChannelGetCommodityDetail = get<
  {commodityId: Digits; channelMemberId?: Digits},
  CommodityDetail
>('/search/mobile/shop/channel/getCommodityDetail');
export const getSearchMobileShopChannelGetCommodityDetailBySkuId = get<
  {commoditySkuId: Digits; channelMemberId?: Digits},
  CommodityDetail
>('/search/mobile/shop/channel/getCommodityDetailBySkuId');
export const getSearchMobileShopChannelGetCustomerAttributeByCategoryId = get(
  '/search/mobile/shop/channel/getCustomerAttributeByCategoryId',
);
export const getSearchMobileShopChannelGetArea = get('/search/mobile/shop/channel/getArea');
export const getSearchMobileShopChannelGetCommodityMaxPrice = get(
  '/search/mobile/shop/channel/getCommodityMaxPrice',
);
