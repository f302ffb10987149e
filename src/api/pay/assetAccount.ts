import {get, post} from '../endpoint';

export const getPayAssetAccountBalance = get('/pay/assetAccount/balance');
export const getPayAssetAccountGetAccountStatusRecord = get('/pay/assetAccount/getAccountStatusRecord');
export const getPayAssetAccountGetAccountTradeRecord = get('/pay/assetAccount/getAccountTradeRecord');
export const getPayAssetAccountGetAssetAccount = get('/pay/assetAccount/getAssetAccount');
export const getPayAssetAccountGetAssetAccountList = get('/pay/assetAccount/getAssetAccountList');
export const getPayAssetAccountGetChildUserBalance = get('/pay/assetAccount/getChildUserBalance');
export const getPayAssetAccountGetRechargeResult = get('/pay/assetAccount/getRechargeResult');
export const getPayAssetAccountGetUserAllBalance = get('/pay/assetAccount/getUserAllBalance');
export const getPayAssetAccountGetUserBalance = get('/pay/assetAccount/getUserBalance');
export const postPayAssetAccountBalanceCashback = post('/pay/assetAccount/balanceCashback');
export const postPayAssetAccountBalancePay = post('/pay/assetAccount/balancePay');
export const postPayAssetAccountBalanceRefund = post('/pay/assetAccount/balanceRefund');
export const postPayAssetAccountCashOut = post('/pay/assetAccount/cashOut');
export const postPayAssetAccountRecharge = post('/pay/assetAccount/recharge');
