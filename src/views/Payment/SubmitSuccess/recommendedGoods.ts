import {PublicApi} from '@/api';
import type {Commodity} from '@/api/types/commodity';
import type {Page} from '@/api/types/common';
import type {ApiReply} from '@/services/request';
import {
  isWithinChannel,
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_TYPE_ENTERPRISE,
  SHOP_TYPE_POINTS,
} from '@/stores/shopTypes';
import type {UserStore} from '@/stores/userStore';

const SPOT_AND_POINTS = [1, 3];

/** Goods of the present mall for a buyer who has just ordered there; after an order for points, others for points. */
export function recommendedGoods(
  mall: UserStore['shopAndSite'],
  channel: UserStore['currentMemberSuperChannel'],
  isForPoints: boolean,
): Promise<ApiReply<Page<Commodity>>> | undefined {
  if (!mall?.shopType) return undefined;
  const {shopType, property} = mall;
  const body = {current: 1, pageSize: 10, priceTypeList: SPOT_AND_POINTS};
  const type = isForPoints && shopType === SHOP_TYPE_ENTERPRISE ? SHOP_TYPE_POINTS : shopType;
  const options = {headers: {type: String(type)}};
  if (isForPoints) return PublicApi.postSearchMobileShopScoreGetCommodityList(body, options);
  if (isWithinChannel(shopType)) {
    const channelMemberId = channel?.memberId;
    return PublicApi.postSearchMobileShopChannelGetCommodityList({...body, channelMemberId}, options);
  }
  return Number(property) >= SHOP_PROPERTY_BUSINESS_SELF_SUPPORT
    ? PublicApi.postSearchMobileShopSelfGetCommodityList(body, options)
    : PublicApi.postSearchMobileShopEnterpriseGetCommodityList(body, options);
}
