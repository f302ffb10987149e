import {get, post} from '../endpoint';

export const getMemberMainpageDetailGet = get('/member/mainpage/detail/get');
export const getMemberMainpageUpperInquiry = get('/member/mainpage/upper/inquiry');
export const postMemberMainpageDetailUpdate = post('/member/mainpage/detail/update');
export const postMemberMainpageLogoAdd = post('/member/mainpage/logo/add');
