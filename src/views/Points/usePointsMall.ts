import {useMemo} from 'react';
import {PublicApi} from '@/api';
import type {CommoditySearch} from '@/api/types/commodity';
import {PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {usePointMallIds} from '@/services/usePointMallIds';
import {useStores} from '@/stores';
import {isWithinChannel, SHOP_TYPE_CHANNEL_POINTS, SHOP_TYPE_POINTS} from '@/stores/shopTypes';

/** What is searched for by all lists of points goods goes without saying. */
type PointsSearch = Omit<CommoditySearch, 'priceTypeList'>;

export type PointsMall = ReturnType<typeof usePointsMall>;

/**
 * The mall in which the member's points count: that of his channel, else that of all others. Call it in an observer: it
 * is another record in another mall.
 */
export function usePointsMall() {
  const {userStore} = useStores();
  const {pointMallId, channelPointMallId} = usePointMallIds();
  const isOfChannel = isWithinChannel(userStore.shopAndSite?.shopType);
  const channelMemberId = userStore.currentMemberSuperChannel?.memberId;

  return useMemo(() => {
    const headers = isOfChannel
      ? {shopId: channelPointMallId, type: SHOP_TYPE_CHANNEL_POINTS}
      : {shopId: pointMallId, type: SHOP_TYPE_POINTS};
    return {
      /** `type` takes the place of the points mall's own kind. */
      findGoods(search: PointsSearch, {type = headers.type}: {type?: number | string} = {}) {
        const body = {...search, priceTypeList: [PRICE_TYPE_INTEGRAL]};
        const options = {headers: {...headers, type}};
        return isOfChannel
          ? PublicApi.postSearchMobileShopChannelGetCommodityList({...body, channelMemberId}, options)
          : PublicApi.postSearchMobileShopScoreGetCommodityList(body, options);
      },
      loadCategories: () =>
        isOfChannel
          ? PublicApi.getSearchMobileShopChannelGetCustomerCategoryTree({channelMemberId}, {headers})
          : PublicApi.getSearchMobileShopScoreGetCategoryTree({}, {headers: {shopId: headers.shopId}}),
    };
  }, [isOfChannel, channelMemberId, pointMallId, channelPointMallId]);
}
