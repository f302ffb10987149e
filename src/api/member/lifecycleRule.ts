import {post} from '../endpoint';

export const postMemberLifecycleRuleCheckSubMemberOrderPermission = post(
  '/member/lifecycle/rule/check/sub-member/order/permission',
);
