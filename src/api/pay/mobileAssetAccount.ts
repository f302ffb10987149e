import {get, post} from '../endpoint';

export const postPayMobileAssetAccountGetAccountTradeRecord = post(
  '/pay/mobile/assetAccount/getAccountTradeRecord',
);
export const getPayMobileAssetAccountGetUserAssetAccount = get(
  '/pay/mobile/assetAccount/getUserAssetAccount',
);
export const getPayMobileAssetAccountBalance = get('/pay/mobile/assetAccount/balance');
export const getPayMobileAssetAccountGetPlatFormAssetAccount = get(
  '/pay/mobile/assetAccount/getPlatFormAssetAccount',
);
export const getPayMobileAssetAccountGetUserBalance = get('/pay/mobile/assetAccount/getUserBalance');
export const getPayMobileAssetAccountGetAssetAccountList = get(
  '/pay/mobile/assetAccount/getAssetAccountList',
);
export const postPayMobileAssetAccountCashOut = post('/pay/mobile/assetAccount/cashOut');
export const postPayMobileAssetAccountRecharge = post('/pay/mobile/assetAccount/recharge');
export const getPayMobileAssetAccountGetUserAllBalance = get('/pay/mobile/assetAccount/getUserAllBalance');
export const getPayMobileAssetAccountGetRechargeResult = get('/pay/mobile/assetAccount/getRechargeResult');
export const getPayMobileAssetAccountGetAccountStatusRecord = get(
  '/pay/mobile/assetAccount/getAccountStatusRecord',
);
export const getPayMobileAssetAccountGetAssetAccount = get('/pay/mobile/assetAccount/getAssetAccount');
export const postPayMobileAssetAccountBalancePay = post('/pay/mobile/assetAccount/balancePay');
export const postPayMobileAssetAccountRechargeJsApi = post('/pay/mobile/assetAccount/rechargeJsApi');
export const postPayMobileAssetAccountRechargeApplet = post('/pay/mobile/assetAccount/rechargeApplet');
