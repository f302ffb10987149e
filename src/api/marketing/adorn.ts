import {get} from '../endpoint';

export const getMarketingAdornGoodsListAdorn = get('/marketing/adorn/goodsListAdorn');
export const getMarketingAdornActivityGoodsAdorn = get('/marketing/adorn/activityGoodsAdorn');
export const getMarketingAdornMerchantActivityListAdorn = get('/marketing/adorn/merchantActivityListAdorn');
export const getMarketingAdornPlatformActivityListAdorn = get('/marketing/adorn/platformActivityListAdorn');
export const getMarketingAdornChannelGoodsListAdorn = get('/marketing/adorn/channelGoodsListAdorn');
