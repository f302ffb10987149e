import {get, post} from '../endpoint';

export const getPayMobileEAccountAllInPayGetEAccountTradeRecord = get(
  '/pay/mobile/eAccount/allInPay/getEAccountTradeRecord',
);
export const getPayMobileEAccountAllInPayGetRechargeType = get(
  '/pay/mobile/eAccount/allInPay/getRechargeType',
);
export const postPayMobileEAccountAllInPayConfirmPay = post('/pay/mobile/eAccount/allInPay/confirmPay');
export const postPayMobileEAccountAllInPayRecharge = post('/pay/mobile/eAccount/allInPay/recharge');
export const postPayMobileEAccountAllInPayCashOut = post('/pay/mobile/eAccount/allInPay/cashOut');
export const getPayMobileEAccountAllInPayGetAccountDetail = get(
  '/pay/mobile/eAccount/allInPay/getAccountDetail',
);
export const getPayMobileEAccountAllInPayReSendPayCode = get('/pay/mobile/eAccount/allInPay/reSendPayCode');
export const getPayMobileEAccountAllInPayGetJsApiRechargeType = get(
  '/pay/mobile/eAccount/allInPay/getJsApiRechargeType',
);
export const getPayMobileEAccountAllInPayGetAppletRechargeType = get(
  '/pay/mobile/eAccount/allInPay/getAppletRechargeType',
);
export const getPayMobileEAccountAllInPayGetUserBalance = get('/pay/mobile/eAccount/allInPay/getUserBalance');
export const getPayMobileEAccountAllInPayGetRechargeResult = get(
  '/pay/mobile/eAccount/allInPay/getRechargeResult',
);
export const getPayMobileEAccountAllInPayGetEAccountStatusRecord = get(
  '/pay/mobile/eAccount/allInPay/getEAccountStatusRecord',
);
