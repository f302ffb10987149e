import {get, post} from '../endpoint';

/** The value is a record of the shared goods as JSON text. */
export const postSearchMobileShopCommonSaveShareCode = post<{code: string; value: string}>(
  '/search/mobile/shop/common/saveShareCode',
);
export const getSearchMobileShopCommonGetShareCode = get<{code: string}, string>(
  '/search/mobile/shop/common/getShareCode',
);
export const getSearchMobileShopCommonGetCommodityIsPublish = get(
  '/search/mobile/shop/common/getCommodityIsPublish',
);
export const getSearchMobileShopCommonGetCommodityStockBySkuId = get(
  '/search/mobile/shop/common/getCommodityStockBySkuId',
);
