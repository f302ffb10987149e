import type {Digits} from '@/api/types/common';
import type {UpperMember} from '@/api/types/member';
import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

/** A row of the member list. */
type Membership = {memberId: Digits; validateId: Digits};

/** `isShop`: the upper member is asked for as the owner of a shop. */
type HistoryParams = UpperMember & {isShop?: boolean};

export type MembershipParams = {
  MemberQueryList: undefined;
  /** Empty in a mall that no member runs. */
  MemberInfoDetail: Partial<UpperMember> | undefined;
  EquityRecord: HistoryParams;
  ActiveRecord: HistoryParams;
  BusinessEvaluationRecord: Membership;
  AfterEvaluationRecord: Membership;
  ComplaintEvaluationRecord: Membership;
  MemberInfo: undefined;
  MemberInfoEdit: Membership & {onRefresh?: () => void};
  /** The member's own information. */
  NewMemberInfoEdit: undefined;
  /** `status` is that of the apply condition; 3 sends a rejected application anew. */
  NewMemberInfoEditShop: {upperMemberId: number; upperRoleId: number; status: number};
};

export const membershipRoutes: RouteEntry<MembershipParams>[] = [
  {code: 'MemberQueryList', component: UnbuiltPage},
  {code: 'MemberInfoDetail', component: UnbuiltPage},
  {code: 'EquityRecord', component: UnbuiltPage},
  {code: 'ActiveRecord', component: UnbuiltPage},
  {code: 'BusinessEvaluationRecord', component: UnbuiltPage},
  {code: 'AfterEvaluationRecord', component: UnbuiltPage},
  {code: 'ComplaintEvaluationRecord', component: UnbuiltPage},
  {code: 'MemberInfo', component: UnbuiltPage},
  {code: 'MemberInfoEdit', component: UnbuiltPage},
  {code: 'NewMemberInfoEdit', component: UnbuiltPage},
  {code: 'NewMemberInfoEditShop', component: UnbuiltPage},
];
