import {get} from '../endpoint';

export const getSearchShopCommonGetCommodityCompletion = get<{name: string}, string[]>(
  '/search/shop/common/getCommodityCompletion',
);
export const getSearchShopCommonGetCommodityIsPublish = get('/search/shop/common/getCommodityIsPublish');
export const getSearchShopCommonGetChannelCommodityCompletion = get(
  '/search/shop/common/getChannelCommodityCompletion',
);
export const getSearchShopCommonGetCommodityStockBySkuId = get(
  '/search/shop/common/getCommodityStockBySkuId',
);
