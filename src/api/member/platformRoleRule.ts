import {get, post} from '../endpoint';

export const getMemberPlatformRoleRuleDetail = get('/member/platform/roleRule/detail');
export const getMemberPlatformRoleRuleIsEnableMultiTenancy = get(
  '/member/platform/roleRule/isEnableMultiTenancy',
);
export const getMemberPlatformRoleRuleMemberPage = get('/member/platform/roleRule/memberPage');
export const getMemberPlatformRoleRuleMemberRole = get('/member/platform/roleRule/memberRole');
export const getMemberPlatformRoleRuleMemberRulePage = get('/member/platform/roleRule/memberRulePage');
export const getMemberPlatformRoleRuleRegisterSubMemberRole = get(
  '/member/platform/roleRule/register/subMemberRole',
);
export const getMemberPlatformRoleRuleSelectMember = get('/member/platform/roleRule/selectMember');
export const getMemberPlatformRoleRuleSubMemberRole = get('/member/platform/roleRule/subMemberRole');
export const postMemberPlatformRoleRuleAdd = post('/member/platform/roleRule/add');
export const postMemberPlatformRoleRuleDelete = post('/member/platform/roleRule/delete');
export const postMemberPlatformRoleRuleRolePage = post('/member/platform/roleRule/rolePage');
