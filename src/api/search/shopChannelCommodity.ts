import {get, post} from '../endpoint';

export const getSearchShopChannelGetCommodityDetail = get('/search/shop/channel/getCommodityDetail');
export const getSearchShopChannelGetCommodityDetailBySkuId = get(
  '/search/shop/channel/getCommodityDetailBySkuId',
);
export const getSearchShopChannelGetCommodityMaxPrice = get('/search/shop/channel/getCommodityMaxPrice');
export const postSearchShopChannelGetCommodityList = post('/search/shop/channel/getCommodityList');
