import {get, post} from '../endpoint';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getMemberMobileInfoDetailCreditAftersaleHistoryPage = get(
  '/member/mobile/info/detail/credit/aftersale/history/page',
);
export const getMemberMobileInfoDetailCreditAftersaleSummary = get(
  '/member/mobile/info/detail/credit/aftersale/summary',
);
export const getMemberMobileInfoDetailCreditComplainHistoryPage = get(
  '/member/mobile/info/detail/credit/complain/history/page',
);
export const getMemberMobileInfoDetailCreditComplainSummary = get(
  '/member/mobile/info/detail/credit/complain/summary',
);
export const getMemberMobileInfoDetailCreditTradeHistoryPage = get(
  '/member/mobile/info/detail/credit/trade/history/page',
);
export const getMemberMobileInfoDetailCreditTradeSummary = get(
  '/member/mobile/info/detail/credit/trade/summary',
);
export const getMemberMobileInfoPage = get('/member/mobile/info/page');
export const postMemberMobileSecurityLogoffSms = post('/member/mobile/security/logoff/sms');
export const postMemberMobileSecurityLogoff = post('/member/mobile/security/logoff');
