import {get, post} from '../endpoint';

export const getPayPlatFormEAccountAllInPayGetEAccountStatusRecord = get(
  '/pay/platForm/eAccount/allInPay/getEAccountStatusRecord',
);
export const getPayPlatFormEAccountAllInPayGetEAccountTradeRecord = get(
  '/pay/platForm/eAccount/allInPay/getEAccountTradeRecord',
);
export const getPayPlatFormEAccountAllInPayGetPlatFormEAccount = get(
  '/pay/platForm/eAccount/allInPay/getPlatFormEAccount',
);
export const getPayPlatFormEAccountAllInPayGetPlatFormEAccountList = get(
  '/pay/platForm/eAccount/allInPay/getPlatFormEAccountList',
);
export const postPayPlatFormEAccountAllInPayFreezeEAccount = post(
  '/pay/platForm/eAccount/allInPay/freezeEAccount',
);
export const postPayPlatFormEAccountAllInPayUnfreezeEAccount = post(
  '/pay/platForm/eAccount/allInPay/unfreezeEAccount',
);
