import {PublicApi} from '@/api';
import type {Commodity} from '@/api/types/commodity';
import type {Page} from '@/api/types/common';
import type {ApiReply} from '@/services/request';
import {
  isWithinChannel,
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_TYPE_CHANNEL_POINTS,
  SHOP_TYPE_POINTS,
} from '@/stores/shopTypes';
import type {UserStore} from '@/stores/userStore';

const SPOT_AND_POINTS = [1, 3];

/** The mall that the buyer stands in, and whose goods it sells. */
type Place = Pick<UserStore, 'shopAndSite' | 'currentMemberSuperChannel' | 'currentSelfMallInfo'>;

/** Goods of the present mall for a buyer who has just ordered there; after an order for points, others for points. */
export function recommendedGoods(
  {shopAndSite: mall, currentMemberSuperChannel: channel, currentSelfMallInfo: merchant}: Place,
  isForPoints: boolean,
): Promise<ApiReply<Page<Commodity>>> | undefined {
  if (!mall?.shopType) return undefined;
  const {shopType, property} = mall;
  const body = {current: 1, pageSize: 10, priceTypeList: SPOT_AND_POINTS};
  const isInChannel = isWithinChannel(shopType);
  const pointsType = isInChannel ? SHOP_TYPE_CHANNEL_POINTS : SHOP_TYPE_POINTS;
  const options = {headers: {type: String(isForPoints ? pointsType : shopType)}};
  if (isInChannel) {
    const channelMemberId = channel?.memberId;
    return PublicApi.postSearchMobileShopChannelGetCommodityList({...body, channelMemberId}, options);
  }
  if (isForPoints) return PublicApi.postSearchMobileShopScoreGetCommodityList(body, options);
  if (Number(property) >= SHOP_PROPERTY_BUSINESS_SELF_SUPPORT) {
    const memberId = merchant?.memberId;
    return PublicApi.postSearchMobileShopSelfGetCommodityList({...body, memberId}, options);
  }
  return PublicApi.postSearchMobileShopEnterpriseGetCommodityList(body, options);
}
