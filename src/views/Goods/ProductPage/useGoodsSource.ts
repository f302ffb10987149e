import {useMemo} from 'react';
import {usePointMallIds} from '@/services/usePointMallIds';
import {useStores} from '@/stores';
import {SHOP_TYPE_CHANNEL_POINTS, SHOP_TYPE_ENTERPRISE, SHOP_TYPE_POINTS} from '@/stores/shopTypes';
import type {ProductKind} from './kinds';

/** Which mall a product page asks, and for whose goods. */
export type GoodsSource = {
  /** Goods of a store; otherwise a channel member offers them. */
  isStoreGoods: boolean;
  channelMemberId: number;
  /** The channel counts what it sells itself. */
  isOfChannel: boolean;
  /** The same for the marketing calls: 1 goods of a store, 2 of a channel. */
  commodityType: 1 | 2;
  /** The mall, or its chosen merchant, that calls are made for. */
  shopId?: number;
  shopType?: number;
};

/** Call it in an observer: the answer changes with the mall. */
export function useGoodsSource(kind: ProductKind, ofChannel?: number): GoodsSource {
  const {userStore} = useStores();
  const {pointMallId, channelPointMallId} = usePointMallIds();
  const {shopAndSite, currentSelfMallInfo, currentMemberSuperChannel} = userStore;
  const mallType = shopAndSite?.shopType;
  const mallId = currentSelfMallInfo?.shopRuleDetailId || shopAndSite?.shopId;

  const ownChannel = currentMemberSuperChannel?.memberId;

  return useMemo(() => {
    const isStoreGoods = mallType === SHOP_TYPE_ENTERPRISE && !ofChannel;
    const owner = {
      isStoreGoods,
      channelMemberId: ofChannel || ownChannel || 0,
      isOfChannel: !isStoreGoods,
      commodityType: isStoreGoods ? 1 : 2,
    } as const;
    if (kind !== 'points') return {...owner, shopId: mallId, shopType: mallType};
    return isStoreGoods || (mallType === SHOP_TYPE_POINTS && !ofChannel)
      ? {...owner, isOfChannel: false, shopId: pointMallId ?? mallId, shopType: SHOP_TYPE_POINTS}
      : {...owner, shopId: channelPointMallId ?? mallId, shopType: SHOP_TYPE_CHANNEL_POINTS};
  }, [kind, ofChannel, ownChannel, mallType, mallId, pointMallId, channelPointMallId]);
}
