import {get, post} from '../endpoint';
import type {CollectedCommodity} from '../types/commodity';
import type {Digits, Page, Paging} from '../types/common';

export const postSearchMobileShopCommodityCollectSaveBatchCommodityCollect = post<{
  commodityIdList: number[];
  type: Digits;
}>('/search/mobile/shop/commodityCollect/saveBatchCommodityCollect');
export const postSearchMobileShopCommodityCollectSaveCommodityCollect = post<{commodityId: number}>(
  '/search/mobile/shop/commodityCollect/saveCommodityCollect',
);
export const getSearchMobileShopCommodityCollectGetCommodityCollectList = get<
  Paging,
  Page<CollectedCommodity>
>('/search/mobile/shop/commodityCollect/getCommodityCollectList');
export const getSearchMobileShopCommodityCollectGetCommodityCollect = get(
  '/search/mobile/shop/commodityCollect/getCommodityCollect',
);
export const postSearchMobileShopCommodityCollectDeleteCommodityCollect = post(
  '/search/mobile/shop/commodityCollect/deleteCommodityCollect',
);
