import {PublicApi} from '@/api';
import {CODE_SUCCESS, successWith} from '@/services/request';
import {useIsOnScreen} from '@/services/useIsOnScreen';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';

/** Whether the mall keeps a balance for the member. Until that is known, and for guests, it counts as kept. */
export function useHasBalance(): boolean {
  const {userInfo, shopAndSite, currentSelfMallInfo} = useStores().userStore;
  const userId = userInfo?.userId;
  const isOnScreen = useIsOnScreen();
  const parentMemberId = currentSelfMallInfo?.memberId ?? '';
  const parentMemberRoleId = currentSelfMallInfo?.memberRoleId ?? '';
  const ask =
    shopAndSite?.self === 1
      ? PublicApi.getPayMobileAssetAccountGetUserAssetAccount
      : PublicApi.getPayMobileAssetAccountGetPlatFormAssetAccount;
  const {data} = useLoaded(
    () => {
      if (!isOnScreen || userId === undefined) return undefined;
      return ask({parentMemberId, parentMemberRoleId}, {showError: false}).then(
        ({code}) => successWith({userId, hasBalance: code === CODE_SUCCESS}),
        () => successWith({userId, hasBalance: false}),
      );
    },
    [isOnScreen, userId, ask, parentMemberId, parentMemberRoleId],
    {keepsOld: true},
  );
  return userId === undefined || data?.userId !== userId || data.hasBalance;
}
