import {post} from '../endpoint';

export const postMemberFeignLifecycleStageRuleBatchCheckPleasePurchase = post(
  '/member/feign/lifecycle/stage/rule/batch/check/pleasePurchase',
);
export const postMemberFeignLifecycleStageRuleCheck = post('/member/feign/lifecycle/stage/rule/check');
export const postMemberFeignLifecycleStageRuleCheckHaveConfigure = post(
  '/member/feign/lifecycle/stage/rule/check/have/configure',
);
export const postMemberFeignLifecycleStageRuleCheckNotAstrict = post(
  '/member/feign/lifecycle/stage/rule/check/notAstrict',
);
export const postMemberFeignLifecycleStageRuleGetSubMember = post(
  '/member/feign/lifecycle/stage/rule/get/subMember',
);
