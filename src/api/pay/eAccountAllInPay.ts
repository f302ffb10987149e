import {get, post} from '../endpoint';

export const postPayEAccountAllInPayConfirmPay = post<{tradeCode: string; verificationCode: string}>(
  '/pay/eAccount/allInPay/confirmPay',
);
export const getPayEAccountAllInPayGetEAccountTradeRecord = get(
  '/pay/eAccount/allInPay/getEAccountTradeRecord',
);
export const getPayEAccountAllInPayGetRechargeType = get('/pay/eAccount/allInPay/getRechargeType');
export const getPayEAccountAllInPayGetUserBalance = get('/pay/eAccount/allInPay/getUserBalance');
export const getPayEAccountAllInPayGetRechargeResult = get('/pay/eAccount/allInPay/getRechargeResult');
export const getPayEAccountAllInPayGetEAccountStatusRecord = get(
  '/pay/eAccount/allInPay/getEAccountStatusRecord',
);
export const getPayEAccountAllInPayGetAccountDetail = get('/pay/eAccount/allInPay/getAccountDetail');
export const getPayEAccountAllInPayReSendPayCode = get('/pay/eAccount/allInPay/reSendPayCode');
export const postPayEAccountAllInPayRecharge = post('/pay/eAccount/allInPay/recharge');
export const postPayEAccountAllInPayCashOut = post('/pay/eAccount/allInPay/cashOut');
