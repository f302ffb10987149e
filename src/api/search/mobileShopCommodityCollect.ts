import {get, post} from '../endpoint';

export const postSearchMobileShopCommodityCollectSaveBatchCommodityCollect = post(
  '/search/mobile/shop/commodityCollect/saveBatchCommodityCollect',
);
export const postSearchMobileShopCommodityCollectSaveCommodityCollect = post(
  '/search/mobile/shop/commodityCollect/saveCommodityCollect',
);
export const getSearchMobileShopCommodityCollectGetCommodityCollectList = get(
  '/search/mobile/shop/commodityCollect/getCommodityCollectList',
);
export const getSearchMobileShopCommodityCollectGetCommodityCollect = get(
  '/search/mobile/shop/commodityCollect/getCommodityCollect',
);
export const postSearchMobileShopCommodityCollectDeleteCommodityCollect = post(
  '/search/mobile/shop/commodityCollect/deleteCommodityCollect',
);
