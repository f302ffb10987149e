import {get} from '../endpoint';

export const getMemberBusinessDetailTagGet = get('/member/business/detail/tag/get');
export const getMemberBusinessLrcRightPointGet = get('/member/business/lrc/right/point/get');
export const getMemberBusinessOrganizationPage = get('/member/business/organization/page');
export const getMemberBusinessUserDetailGet = get('/member/business/user/detail/get');
