import {get, post} from '../endpoint';

export const getPayMemberAssetAccountGetAccountCheckRecord = get(
  '/pay/memberAssetAccount/getAccountCheckRecord',
);
export const getPayMemberAssetAccountGetAccountTradeRecord = get(
  '/pay/memberAssetAccount/getAccountTradeRecord',
);
export const getPayMemberAssetAccountGetCashOutRecordList = get(
  '/pay/memberAssetAccount/getCashOutRecordList',
);
export const getPayMemberAssetAccountGetCheckCashOutList = get('/pay/memberAssetAccount/getCheckCashOutList');
export const getPayMemberAssetAccountGetMemberAssetAccount = get(
  '/pay/memberAssetAccount/getMemberAssetAccount',
);
export const getPayMemberAssetAccountGetMemberAssetAccountList = get(
  '/pay/memberAssetAccount/getMemberAssetAccountList',
);
export const getPayMemberAssetAccountGetPayCashOutList = get('/pay/memberAssetAccount/getPayCashOutList');
export const postPayMemberAssetAccountBatchCheck = post('/pay/memberAssetAccount/batchCheck');
export const postPayMemberAssetAccountCheck = post('/pay/memberAssetAccount/check');
export const postPayMemberAssetAccountPayCashOut = post('/pay/memberAssetAccount/payCashOut');
export const postPayMemberAssetAccountUpdateMemberAssetAccountEnable = post(
  '/pay/memberAssetAccount/updateMemberAssetAccountEnable',
);
