import {get, post} from '../endpoint';
import type {CollectedCommodity} from '../types/commodity';
import type {Digits, Page, Paging} from '../types/common';

export const postSearchMobileShopCommodityCollectChannelDeleteCommodityCollect = post<{
  channelCommodityId: number;
  type: Digits;
  channelMemberId: number;
}>('/search/mobile/shop/commodityCollectChannel/deleteCommodityCollect');
export const postSearchMobileShopCommodityCollectChannelSaveCommodityCollect = post<
  | {channelCommodityId: number; type: Digits; channelMemberId: number}
  | {commodityIdList: number[]; type: Digits}
>('/search/mobile/shop/commodityCollectChannel/saveCommodityCollect');
export const getSearchMobileShopCommodityCollectChannelGetCommodityCollectList = get<
  Paging & {channelMemberId?: Digits},
  Page<CollectedCommodity>
>('/search/mobile/shop/commodityCollectChannel/getCommodityCollectList');
export const getSearchMobileShopCommodityCollectChannelGetCommodityCollect = get(
  '/search/mobile/shop/commodityCollectChannel/getCommodityCollect',
);
