import {get, post} from '../endpoint';

export const postSearchMobileShopCommonSaveShareCode = post('/search/mobile/shop/common/saveShareCode');
export const getSearchMobileShopCommonGetShareCode = get('/search/mobile/shop/common/getShareCode');
export const getSearchMobileShopCommonGetCommodityIsPublish = get(
  '/search/mobile/shop/common/getCommodityIsPublish',
);
export const getSearchMobileShopCommonGetCommodityStockBySkuId = get(
  '/search/mobile/shop/common/getCommodityStockBySkuId',
);
