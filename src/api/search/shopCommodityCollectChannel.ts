import {get, post} from '../endpoint';

export const getSearchShopCommodityCollectChannelGetCommodityCollect = get(
  '/search/shop/commodityCollectChannel/getCommodityCollect',
);
export const getSearchShopCommodityCollectChannelGetCommodityCollectList = get(
  '/search/shop/commodityCollectChannel/getCommodityCollectList',
);
export const postSearchShopCommodityCollectChannelDeleteCommodityCollect = post(
  '/search/shop/commodityCollectChannel/deleteCommodityCollect',
);
export const postSearchShopCommodityCollectChannelDeleteCommodityCollectById = post(
  '/search/shop/commodityCollectChannel/deleteCommodityCollectById',
);
export const postSearchShopCommodityCollectChannelSaveCommodityCollect = post(
  '/search/shop/commodityCollectChannel/saveCommodityCollect',
);
export const postSearchShopCommodityCollectChannelSaveCommodityCollectBatch = post(
  '/search/shop/commodityCollectChannel/saveCommodityCollectBatch',
);
