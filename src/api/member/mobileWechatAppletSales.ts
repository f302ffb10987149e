import {get} from '../endpoint';

export const getMemberMobileWechatAppletSalesInformation = get(
  '/member/mobile/wechat/applet/sales/information',
);
