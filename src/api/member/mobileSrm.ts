import {post} from '../endpoint';

export const postMemberMobileSrmAccountLogin = post('/member/mobile/srm/account/login');
export const postMemberMobileSrmPhoneLogin = post('/member/mobile/srm/phone/login');
export const postMemberMobileSrmSends = post('/member/mobile/srm/sends');
