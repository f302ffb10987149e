/*
 * Defines the WeChat applet's member sales endpoints: gets for personal achievement and the index
 * count, and a post for the bind count.
 */
import {get, post} from '../endpoint';

export const getOrderMobileWechatAppletMemberSalesPersonalAchievement = get(
  '/order/mobile/wechat/applet/member/sales/personal/achievement',
);
export const getOrderMobileWechatAppletMemberSalesIndexCount = get(
  '/order/mobile/wechat/applet/member/sales/index/count',
);
export const postOrderMobileWechatAppletMemberSalesBindCount = post(
  '/order/mobile/wechat/applet/member/sales/bind/count',
);
