import type {Digits} from '@/api/types/common';
import type {UpperMember} from '@/api/types/member';
import {page, type RouteEntry} from '@/services/route';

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

/**
 * No page of the app opens `MemberQueryList`, `BusinessEvaluationRecord`, `AfterEvaluationRecord` or
 * `ComplaintEvaluationRecord`.
 */
export const membershipRoutes: RouteEntry<MembershipParams>[] = [
  {code: 'MemberQueryList', component: page(() => import('./MemberQueryList'))},
  {code: 'MemberInfoDetail', component: page(() => import('./MemberInfoDetail'))},
  {code: 'EquityRecord', component: page(() => import('./Records'))},
  {code: 'ActiveRecord', component: page(() => import('./Records'))},
  {
    code: 'BusinessEvaluationRecord',
    component: page(() => import('./CreditRecords')),
    needs: ['memberId', 'validateId'],
  },
  {
    code: 'AfterEvaluationRecord',
    component: page(() => import('./CreditRecords')),
    needs: ['memberId', 'validateId'],
  },
  {
    code: 'ComplaintEvaluationRecord',
    component: page(() => import('./CreditRecords')),
    needs: ['memberId', 'validateId'],
  },
  {code: 'MemberInfo', component: page(() => import('./MemberInfo'))},
  {code: 'MemberInfoEdit', component: page(() => import('./MemberForm')), needs: ['memberId', 'validateId']},
  {code: 'NewMemberInfoEdit', component: page(() => import('./MemberForm'))},
  {
    code: 'NewMemberInfoEditShop',
    component: page(() => import('./MemberForm')),
    needs: ['upperMemberId', 'upperRoleId'],
  },
];
