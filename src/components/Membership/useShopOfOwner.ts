import {useEffect} from 'react';
import {PublicApi} from '@/api';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {Owner} from './standing';

/** The shop that a member runs, as the gateway knows it now. Without an owner nothing is asked. */
export function useShopOfOwner({memberId, roleId}: Owner) {
  const {templateStore, userStore} = useStores();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each user has collected other shops
  const answer = useLoaded(
    () =>
      memberId && roleId
        ? PublicApi.getTemplateMobileMemberShopMobileFindByMemberIdAndRoleId({memberId, roleId})
        : undefined,
    [memberId, roleId, userStore.accountKey],
  );
  const {data} = answer;
  useEffect(() => {
    if (data) templateStore.setCollected(data.id, data.collectStatus ?? false);
  }, [data, templateStore]);
  return answer;
}
