import {post} from '../endpoint';

export const postMemberConfigAuthDeleteAuthConfig = post('/member/config/auth/deleteAuthConfig');
export const postMemberConfigAuthGetAuthType = post('/member/config/auth/getAuthType');
export const postMemberConfigAuthMemberConfigAuthClearAuth = post(
  '/member/config/auth/member/config/auth/clearAuth',
);
export const postMemberConfigAuthSaveOrUpdateAuthConfig = post('/member/config/auth/saveOrUpdateAuthConfig');
