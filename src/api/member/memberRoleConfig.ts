import {get, post} from '../endpoint';

export const getMemberMemberRoleConfigAuthTree = get('/member/memberRoleConfig/authTree');
export const getMemberMemberRoleConfigFindRegisterProcessByRoleId = get(
  '/member/memberRoleConfig/findRegisterProcessByRoleId',
);
export const getMemberMemberRoleConfigGetMemberRoleById = get('/member/memberRoleConfig/getMemberRoleById');
export const getMemberMemberRoleConfigGetMemberRoleListByMemberType = get(
  '/member/memberRoleConfig/getMemberRoleListByMemberType',
);
export const getMemberMemberRoleConfigGetMemberRolePage = get('/member/memberRoleConfig/getMemberRolePage');
export const getMemberMemberRoleConfigGetMemberRoleTagList = get(
  '/member/memberRoleConfig/getMemberRoleTagList',
);
export const getMemberMemberRoleConfigGetMemberRoleTypeList = get(
  '/member/memberRoleConfig/getMemberRoleTypeList',
);
export const getMemberMemberRoleConfigGetMemberTypeList = get('/member/memberRoleConfig/getMemberTypeList');
export const getMemberMemberRoleConfigGetRegisterConfigByMemberRoleId = get(
  '/member/memberRoleConfig/getRegisterConfigByMemberRoleId',
);
export const postMemberMemberRoleConfigAdd = post('/member/memberRoleConfig/add');
export const postMemberMemberRoleConfigDelete = post('/member/memberRoleConfig/delete');
export const postMemberMemberRoleConfigInitMenuAndButton = post('/member/memberRoleConfig/initMenuAndButton');
export const postMemberMemberRoleConfigInitPlatformAdminAuth = post(
  '/member/memberRoleConfig/initPlatformAdminAuth',
);
export const postMemberMemberRoleConfigSetAllMenuAndButtons = post(
  '/member/memberRoleConfig/setAllMenuAndButtons',
);
export const postMemberMemberRoleConfigSetRegisterProcess = post(
  '/member/memberRoleConfig/setRegisterProcess',
);
export const postMemberMemberRoleConfigSetRoleAuth = post('/member/memberRoleConfig/setRoleAuth');
export const postMemberMemberRoleConfigSetRoleConfig = post('/member/memberRoleConfig/setRoleConfig');
export const postMemberMemberRoleConfigStatus = post('/member/memberRoleConfig/status');
export const postMemberMemberRoleConfigUpdate = post('/member/memberRoleConfig/update');
