import {get, post} from '../endpoint';

export const postSearchShopCommodityCollectDeleteCommodityCollect = post(
  '/search/shop/commodityCollect/deleteCommodityCollect',
);
export const postSearchShopCommodityCollectSaveCommodityCollect = post(
  '/search/shop/commodityCollect/saveCommodityCollect',
);
export const getSearchShopCommodityCollectGetCommodityCollect = get(
  '/search/shop/commodityCollect/getCommodityCollect',
);
export const getSearchShopCommodityCollectGetCommodityCollectList = get(
  '/search/shop/commodityCollect/getCommodityCollectList',
);
export const postSearchShopCommodityCollectDeleteCommodityCollectById = post(
  '/search/shop/commodityCollect/deleteCommodityCollectById',
);
export const postSearchShopCommodityCollectSaveCommodityCollectBatch = post(
  '/search/shop/commodityCollect/saveCommodityCollectBatch',
);
