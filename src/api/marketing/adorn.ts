import {get} from '../endpoint';
import type {CityFilter} from '../types/area';
import type {Commodity} from '../types/commodity';
import type {Digits, Page, Paging} from '../types/common';
import type {ActivityGoods} from '../types/marketing';

export const getMarketingAdornGoodsListAdorn = get<
  Paging & CityFilter & {idInList: number[] | string; shopId?: Digits},
  Page<Commodity>
>('/marketing/adorn/goodsListAdorn');
export const getMarketingAdornActivityGoodsAdorn = get<CityFilter & {ids: number[]}, ActivityGoods[]>(
  '/marketing/adorn/activityGoodsAdorn',
);
export const getMarketingAdornMerchantActivityListAdorn = get('/marketing/adorn/merchantActivityListAdorn');
export const getMarketingAdornPlatformActivityListAdorn = get('/marketing/adorn/platformActivityListAdorn');
export const getMarketingAdornChannelGoodsListAdorn = get('/marketing/adorn/channelGoodsListAdorn');
