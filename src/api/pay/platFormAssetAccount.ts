import {get, post} from '../endpoint';

export const getPayPlatFormAssetAccountGetAccountStatusRecord = get(
  '/pay/platFormAssetAccount/getAccountStatusRecord',
);
export const getPayPlatFormAssetAccountGetAccountTradeRecord = get(
  '/pay/platFormAssetAccount/getAccountTradeRecord',
);
export const getPayPlatFormAssetAccountGetCashOutRecordList = get(
  '/pay/platFormAssetAccount/getCashOutRecordList',
);
export const getPayPlatFormAssetAccountGetCheckCashOutList = get(
  '/pay/platFormAssetAccount/getCheckCashOutList',
);
export const getPayPlatFormAssetAccountGetPayCashOutList = get('/pay/platFormAssetAccount/getPayCashOutList');
export const getPayPlatFormAssetAccountGetPlatFormAssetAccount = get(
  '/pay/platFormAssetAccount/getPlatFormAssetAccount',
);
export const getPayPlatFormAssetAccountGetPlatFormAssetAccountList = get(
  '/pay/platFormAssetAccount/getPlatFormAssetAccountList',
);
export const postPayPlatFormAssetAccountBatchCheck = post('/pay/platFormAssetAccount/batchCheck');
export const postPayPlatFormAssetAccountCheck = post('/pay/platFormAssetAccount/check');
export const postPayPlatFormAssetAccountPayCashOut = post('/pay/platFormAssetAccount/payCashOut');
export const postPayPlatFormAssetAccountUpdateMemberAssetAccountEnable = post(
  '/pay/platFormAssetAccount/updateMemberAssetAccountEnable',
);
