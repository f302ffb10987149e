import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type MembershipParams = {
  MemberQueryList: object | undefined;
  MemberInfoDetail: object | undefined;
  EquityRecord: object | undefined;
  ActiveRecord: object | undefined;
  BusinessEvaluationRecord: object | undefined;
  AfterEvaluationRecord: object | undefined;
  ComplaintEvaluationRecord: object | undefined;
  MemberInfo: object | undefined;
  MemberInfoEdit: object | undefined;
  NewMemberInfoEdit: object | undefined;
  NewMemberInfoEditShop: object | undefined;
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
