import {get, post} from '../endpoint';

export const getMemberCustomerAbilityLevelConsumerPage = get('/member/customer/ability/level/consumer/page');
export const getMemberCustomerAbilityLevelGet = get('/member/customer/ability/level/get');
export const getMemberCustomerAbilityLevelIsConfiguration = get(
  '/member/customer/ability/level/isConfiguration',
);
export const getMemberCustomerAbilityLevelPage = get('/member/customer/ability/level/page');
export const getMemberCustomerAbilityLevelPlatformGet = get('/member/customer/ability/level/platform/get');
export const getMemberCustomerAbilityLevelRolePage = get('/member/customer/ability/level/role/page');
export const getMemberCustomerAbilityLevelRulePage = get('/member/customer/ability/level/rule/page');
export const getMemberCustomerAbilityLevelSubConfiguration = get(
  '/member/customer/ability/level/subConfiguration',
);
export const getMemberCustomerAbilityLevelTypes = get('/member/customer/ability/level/types');
export const getMemberCustomerAbilityRightDetail = get('/member/customer/ability/right/detail');
export const getMemberCustomerAbilityRightFind = get('/member/customer/ability/right/find');
export const postMemberCustomerAbilityLevelCreate = post('/member/customer/ability/level/create');
export const postMemberCustomerAbilityLevelDelete = post('/member/customer/ability/level/delete');
export const postMemberCustomerAbilityLevelRebuild = post('/member/customer/ability/level/rebuild');
export const postMemberCustomerAbilityLevelRuleUpdatescore = post(
  '/member/customer/ability/level/rule/updatescore',
);
export const postMemberCustomerAbilityLevelStatus = post('/member/customer/ability/level/status');
export const postMemberCustomerAbilityLevelUpdate = post('/member/customer/ability/level/update');
export const postMemberCustomerAbilityRightParameterUpdate = post(
  '/member/customer/ability/right/parameter/update',
);
export const postMemberCustomerAbilityRightStatus = post('/member/customer/ability/right/status');
export const postMemberCustomerAbilityRightUpdate = post('/member/customer/ability/right/update');
