import {post} from '../endpoint';

export const postMemberFeignMobileWechatAppletSalesFindByUserId = post(
  '/member/feign/mobile/wechat/applet/sales/findByUserId',
);
