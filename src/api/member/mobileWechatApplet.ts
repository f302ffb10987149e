import {post} from '../endpoint';

export const postMemberMobileWechatAppletLoginAccount = post('/member/mobile/wechat/applet/login/account');
export const postMemberMobileWechatAppletLoginPhone = post('/member/mobile/wechat/applet/login/phone');
export const postMemberMobileWechatAppletSends = post('/member/mobile/wechat/applet/sends');
