import {useEffect} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {gatewayNow} from '@/services/gatewayClock';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {Arrival} from '../useProductDetail';

/** The team that a friend has invited the buyer to, if one has. Call it in an observer. */
export function useGroupLink({h5TeamId, h5ShopId}: Arrival) {
  const {userInfo, shopAndSite} = useStores().userStore;
  const mallId = shopAndSite?.shopId;
  const isOtherMall = Boolean(h5ShopId && mallId && h5ShopId !== mallId);
  useEffect(() => {
    if (isOtherMall) Toast.show(formatMessage({id: 'stockSellStorage.otherMall'}));
  }, [isOtherMall]);

  // Whether the buyer belongs to the team depends on who he is.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const link = useLoaded(
    () =>
      h5TeamId && mallId && !isOtherMall
        ? PublicApi.postMarketingMobileActivityOrderGroupPurchaseDetail({id: h5TeamId})
        : undefined,
    [userInfo, mallId, isOtherMall, h5TeamId],
  );
  const {isJoin, status, endTime = 0, num = 0} = link.data ?? {};
  const isInvited = Boolean(h5TeamId && !isJoin);
  return {
    isOtherMall,
    /** He has been invited to a team and does not belong to it yet. */
    isInvited,
    isLoading: isInvited && link.phase === 'loading',
    isOpen: status === 1 && endTime > gatewayNow(),
    team: h5TeamId ? {teamId: h5TeamId, endTime, leftNum: num} : undefined,
    reload: link.reload,
  };
}
