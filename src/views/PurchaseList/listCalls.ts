import {PublicApi} from '@/api';
import {isChannel, isWithinChannel, SHOP_TYPE_ENTERPRISE, type ShopAndSiteRecord} from '@/stores/shopTypes';

/** The channel that the member buys through. */
export type Channel = {memberId: number; roleId: number};

type Goods = {commodityId?: number; channelCommodityId?: number};

/** What the gateway is told and asked about the purchase list: it keeps one for shops and one for each channel. */
export function listCalls(mall: ShopAndSiteRecord, channel: Channel | null) {
  const {shopType: type} = mall;
  const options = {headers: {type: String(type)}};
  const api = PublicApi;
  return {
    /** Nothing in a points mall, nor for a member without a channel: they have no purchase list. */
    load: () => {
      if (type === SHOP_TYPE_ENTERPRISE) {
        return api.getSearchMobileShopPurchaseGetPurchaseList({}, options);
      }
      if (!isChannel(type) || !channel) return undefined;
      const query = {
        channelMemberId: String(channel.memberId),
        channelMemberRoleId: String(channel.roleId),
      };
      return api.getSearchShopPurchaseChannelGetPurchaseList(query, options);
    },
    remove: (idList: number[]) =>
      type === SHOP_TYPE_ENTERPRISE
        ? api.postSearchMobileShopPurchaseDeletePurchase({idList})
        : api.postSearchMobileShopPurchaseChannelDeletePurchase({idList}),
    collect: ({commodityId = 0, channelCommodityId = 0}: Goods) =>
      isChannel(type)
        ? api.postSearchMobileShopCommodityCollectChannelSaveCommodityCollect(
            {type, channelCommodityId, channelMemberId: Number(channel?.memberId)},
            options,
          )
        : api.postSearchMobileShopCommodityCollectSaveCommodityCollect({commodityId}, options),
    collectAll: (commodityIdList: number[]) =>
      isWithinChannel(type)
        ? api.postSearchMobileShopCommodityCollectChannelSaveCommodityCollect(
            {commodityIdList, type},
            options,
          )
        : api.postSearchMobileShopCommodityCollectSaveBatchCommodityCollect({commodityIdList, type}, options),
  };
}
