import {get, post} from '../endpoint';

export const postSearchMobileShopPurchaseChannelDeletePurchase = post<{idList: number[]}>(
  '/search/mobile/shop/purchaseChannel/deletePurchase',
);
/** Changes the count of a line, or adds an SKU of the channel's goods. */
export const postSearchMobileShopPurchaseChannelSaveOrUpdatePurchase = post<
  | {id: number; count: number}
  | {
      commodityUnitPriceId: number;
      channelCommodityUnitPriceId: number;
      channelMemberId: number;
      count: number;
    }
>('/search/mobile/shop/purchaseChannel/saveOrUpdatePurchase');
export const getSearchMobileShopPurchaseChannelGetPurchaseList = get(
  '/search/mobile/shop/purchaseChannel/getPurchaseList',
);
export const getSearchMobileShopPurchaseChannelGetPurchaseCount = get(
  '/search/mobile/shop/purchaseChannel/getPurchaseCount',
);
