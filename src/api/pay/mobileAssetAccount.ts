import {get, post} from '../endpoint';
import type {AssetAccount, AssetTradeRecord, ParentMember, WeChatPayment} from '../types/account';
import type {Digits, Page, Paging} from '../types/common';

export const postPayMobileAssetAccountGetAccountTradeRecord = post<
  Paging & {memberAssetAccountId: number; startTime: number; endTime: number; operationList: number[]},
  Page<AssetTradeRecord>
>('/pay/mobile/assetAccount/getAccountTradeRecord');
/** The account with an upper member, or in a self-operated mall. */
export const getPayMobileAssetAccountGetUserAssetAccount = get<Partial<ParentMember>, AssetAccount>(
  '/pay/mobile/assetAccount/getUserAssetAccount',
);
export const getPayMobileAssetAccountBalance = get<
  {fundMode: Digits; vendorMemberId: Digits; vendorRoleId: Digits},
  number
>('/pay/mobile/assetAccount/balance');
/** The account with the platform. */
export const getPayMobileAssetAccountGetPlatFormAssetAccount = get<Partial<ParentMember>, AssetAccount>(
  '/pay/mobile/assetAccount/getPlatFormAssetAccount',
);
export const getPayMobileAssetAccountGetUserBalance = get<ParentMember & {payType: Digits}, number>(
  '/pay/mobile/assetAccount/getUserBalance',
);
export const getPayMobileAssetAccountGetAssetAccountList = get<Paging, Page<AssetAccount>>(
  '/pay/mobile/assetAccount/getAssetAccountList',
);
/** Answers with a text for the user. */
export const postPayMobileAssetAccountCashOut = post<
  {
    memberAssetAccountId: number;
    money: Digits;
    bankAccountName: string;
    bankAccount: string;
    bankName: string;
  },
  string
>('/pay/mobile/assetAccount/cashOut');
/** Type 1 is WeChat. */
export const postPayMobileAssetAccountRecharge = post<
  {memberAssetAccountId: number; money: number; type: number},
  WeChatPayment & {tradeRecordId: number}
>('/pay/mobile/assetAccount/recharge');
export const getPayMobileAssetAccountGetUserAllBalance = get('/pay/mobile/assetAccount/getUserAllBalance');
export const getPayMobileAssetAccountGetRechargeResult = get('/pay/mobile/assetAccount/getRechargeResult');
export const getPayMobileAssetAccountGetAccountStatusRecord = get(
  '/pay/mobile/assetAccount/getAccountStatusRecord',
);
export const getPayMobileAssetAccountGetAssetAccount = get('/pay/mobile/assetAccount/getAssetAccount');
export const postPayMobileAssetAccountBalancePay = post('/pay/mobile/assetAccount/balancePay');
export const postPayMobileAssetAccountRechargeJsApi = post('/pay/mobile/assetAccount/rechargeJsApi');
export const postPayMobileAssetAccountRechargeApplet = post('/pay/mobile/assetAccount/rechargeApplet');
