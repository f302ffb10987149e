import {get, post} from '../endpoint';

export const getMemberSupplierAbilityLevelConsumerPage = get('/member/supplier/ability/level/consumer/page');
export const getMemberSupplierAbilityLevelGet = get('/member/supplier/ability/level/get');
export const getMemberSupplierAbilityLevelIsConfiguration = get(
  '/member/supplier/ability/level/isConfiguration',
);
export const getMemberSupplierAbilityLevelPage = get('/member/supplier/ability/level/page');
export const getMemberSupplierAbilityLevelPlatformGet = get('/member/supplier/ability/level/platform/get');
export const getMemberSupplierAbilityLevelRolePage = get('/member/supplier/ability/level/role/page');
export const getMemberSupplierAbilityLevelRulePage = get('/member/supplier/ability/level/rule/page');
export const getMemberSupplierAbilityLevelSubConfiguration = get(
  '/member/supplier/ability/level/subConfiguration',
);
export const getMemberSupplierAbilityLevelTypes = get('/member/supplier/ability/level/types');
export const getMemberSupplierAbilityRightDetail = get('/member/supplier/ability/right/detail');
export const getMemberSupplierAbilityRightFind = get('/member/supplier/ability/right/find');
export const postMemberSupplierAbilityLevelCreate = post('/member/supplier/ability/level/create');
export const postMemberSupplierAbilityLevelDelete = post('/member/supplier/ability/level/delete');
export const postMemberSupplierAbilityLevelRebuild = post('/member/supplier/ability/level/rebuild');
export const postMemberSupplierAbilityLevelRuleUpdatescore = post(
  '/member/supplier/ability/level/rule/updatescore',
);
export const postMemberSupplierAbilityLevelStatus = post('/member/supplier/ability/level/status');
export const postMemberSupplierAbilityLevelUpdate = post('/member/supplier/ability/level/update');
export const postMemberSupplierAbilityRightParameterUpdate = post(
  '/member/supplier/ability/right/parameter/update',
);
export const postMemberSupplierAbilityRightStatus = post('/member/supplier/ability/right/status');
export const postMemberSupplierAbilityRightUpdate = post('/member/supplier/ability/right/update');
