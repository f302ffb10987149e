import {get, type NoArgument, post} from '../endpoint';
import type {EAccount, EAccountRechargeWay, EAccountTradeRecord} from '../types/account';
import type {Digits, Page, Paging} from '../types/common';

/** Times are "YYYY-MM-DD HH:mm:ss". */
export const getPayMobileEAccountAllInPayGetEAccountTradeRecord = get<
  Paging & {startTime: string; endTime: string},
  Page<EAccountTradeRecord>
>('/pay/mobile/eAccount/allInPay/getEAccountTradeRecord');
export const getPayMobileEAccountAllInPayGetRechargeType = get<NoArgument, {key: EAccountRechargeWay}[]>(
  '/pay/mobile/eAccount/allInPay/getRechargeType',
);
/** The status is "success", "unpay" while the code may be tried again, or else a failure. */
export const postPayMobileEAccountAllInPayConfirmPay = post<
  {tradeCode: string; verificationCode: string},
  {payStatus: string; payFailMessage?: string}
>('/pay/mobile/eAccount/allInPay/confirmPay');
/** For SCAN_ALIPAY, `param` is the address of the payment page. */
export const postPayMobileEAccountAllInPayRecharge = post<
  {money: number; type: EAccountRechargeWay},
  {param?: string; tradeCode: string}
>('/pay/mobile/eAccount/allInPay/recharge');
export const postPayMobileEAccountAllInPayCashOut = post<{money: Digits; bankCardNo: string}>(
  '/pay/mobile/eAccount/allInPay/cashOut',
);
export const getPayMobileEAccountAllInPayGetAccountDetail = get<NoArgument, EAccount>(
  '/pay/mobile/eAccount/allInPay/getAccountDetail',
);
export const getPayMobileEAccountAllInPayReSendPayCode = get<{tradeCode: string}>(
  '/pay/mobile/eAccount/allInPay/reSendPayCode',
);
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
