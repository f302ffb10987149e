import {get, post} from '../endpoint';
import type {Digits} from '../types/common';

export const postSearchShopCommodityCollectDeleteCommodityCollect = post<{
  commodityId: number;
  type: Digits;
  channelMemberId?: number;
}>('/search/shop/commodityCollect/deleteCommodityCollect');
export const postSearchShopCommodityCollectSaveCommodityCollect = post<{commodityId: number; type: Digits}>(
  '/search/shop/commodityCollect/saveCommodityCollect',
);
export const getSearchShopCommodityCollectGetCommodityCollect = get<
  {commodityId: Digits},
  {isCollect: boolean}
>('/search/shop/commodityCollect/getCommodityCollect');
export const getSearchShopCommodityCollectGetCommodityCollectList = get(
  '/search/shop/commodityCollect/getCommodityCollectList',
);
export const postSearchShopCommodityCollectDeleteCommodityCollectById = post(
  '/search/shop/commodityCollect/deleteCommodityCollectById',
);
export const postSearchShopCommodityCollectSaveCommodityCollectBatch = post(
  '/search/shop/commodityCollect/saveCommodityCollectBatch',
);
