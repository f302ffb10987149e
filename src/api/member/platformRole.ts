import {get, post} from '../endpoint';

export const getMemberPlatformRoleAuthButton = get('/member/platform/role/auth/button');
export const getMemberPlatformRoleAuthTree = get('/member/platform/role/auth/tree');
export const getMemberPlatformRolePage = get('/member/platform/role/page');
export const postMemberPlatformRoleAuthSync = post('/member/platform/role/auth/sync');
export const postMemberPlatformRoleAuthUpdate = post('/member/platform/role/auth/update');
export const postMemberPlatformRoleStatusUpdate = post('/member/platform/role/status/update');
