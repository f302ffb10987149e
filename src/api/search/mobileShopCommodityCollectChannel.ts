import {get, post} from '../endpoint';

export const postSearchMobileShopCommodityCollectChannelDeleteCommodityCollect = post(
  '/search/mobile/shop/commodityCollectChannel/deleteCommodityCollect',
);
export const postSearchMobileShopCommodityCollectChannelSaveCommodityCollect = post(
  '/search/mobile/shop/commodityCollectChannel/saveCommodityCollect',
);
export const getSearchMobileShopCommodityCollectChannelGetCommodityCollectList = get(
  '/search/mobile/shop/commodityCollectChannel/getCommodityCollectList',
);
export const getSearchMobileShopCommodityCollectChannelGetCommodityCollect = get(
  '/search/mobile/shop/commodityCollectChannel/getCommodityCollect',
);
