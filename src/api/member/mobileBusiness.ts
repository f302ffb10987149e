import {get, type NoArgument, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {BusinessDetail} from '../types/member';

export const getMemberMobileBusinessUserDetailGet = get<
  NoArgument,
  {userName: string; idCardNo: string; phone: string}
>('/member/mobile/business/user/detail/get');
/** Sets the user's own picture. */
export const postMemberMobileBusinessLogoAdd = post<{logo: string}>('/member/mobile/business/logo/add');
export const getMemberMobileBusinessDetailTag = get<{memberId: Digits; roleId: Digits}, BusinessDetail>(
  '/member/mobile/business/detail/tag',
);
