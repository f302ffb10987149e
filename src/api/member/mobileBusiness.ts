import {get, post} from '../endpoint';

export const getMemberMobileBusinessUserDetailGet = get('/member/mobile/business/user/detail/get');
export const postMemberMobileBusinessLogoAdd = post('/member/mobile/business/logo/add');
export const getMemberMobileBusinessDetailTag = get('/member/mobile/business/detail/tag');
