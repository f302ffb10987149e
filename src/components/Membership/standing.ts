import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import type {ApplyCondition} from '@/api/types/member';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';

/** How somebody stands towards a shop or a channel. The codes above 3 are further kinds of members and others. */
export const STANDING = {none: 0, underReview: 1, member: 2, rejected: 3} as const;

const MEMBERS = [2, 4, 6, 7];

export const isMember = (condition: ApplyCondition | null | undefined) =>
  MEMBERS.includes(Number(condition?.status ?? Number.NaN));

/** Who runs a shop or a channel. */
export type Owner = {memberId?: Digits; roleId?: Digits};

/**
 * The user's standing towards an owner, asked again when he comes back to the page or logs in. Call it inside an
 * observer.
 */
export function useStanding({memberId, roleId}: Owner): LoadedAnswer<ApplyCondition> {
  const {accountKey} = useStores().userStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each user has a standing of his own
  return useLoaded(
    () =>
      memberId && roleId
        ? PublicApi.getMemberMobileInfoApplyCondition({upperMemberId: memberId, upperRoleId: roleId})
        : undefined,
    [memberId, roleId, accountKey],
    {refreshOnReturn: true},
  );
}
