import {get, post} from '../endpoint';
import type {Credit, ParentMember} from '../types/account';

export const getPayMobileConsumerCreditGetCredit = get<ParentMember, Credit>(
  '/pay/mobile/consumer/credit/getCredit',
);
export const postPayMobileConsumerCreditAddCreditApply = post('/pay/mobile/consumer/credit/addCreditApply');
export const getPayMobileConsumerCreditPageCreditTradeRecord = get(
  '/pay/mobile/consumer/credit/pageCreditTradeRecord',
);
export const getPayMobileConsumerCreditPageCredit = get('/pay/mobile/consumer/credit/pageCredit');
export const getPayMobileConsumerCreditPageCreditApply = get('/pay/mobile/consumer/credit/pageCreditApply');
export const getPayMobileConsumerCreditPageCreditOverdue = get(
  '/pay/mobile/consumer/credit/pageCreditOverdue',
);
export const postPayMobileConsumerCreditDeleteCreditApply = post(
  '/pay/mobile/consumer/credit/deleteCreditApply',
);
export const postPayMobileConsumerCreditSubmitCreditApply = post(
  '/pay/mobile/consumer/credit/submitCreditApply',
);
export const getPayMobileConsumerCreditGetCreditDetail = get('/pay/mobile/consumer/credit/getCreditDetail');
export const getPayMobileConsumerCreditGetAdjustQuotaList = get(
  '/pay/mobile/consumer/credit/getAdjustQuotaList',
);
export const getPayMobileConsumerCreditGetCreditBillDetail = get(
  '/pay/mobile/consumer/credit/getCreditBillDetail',
);
export const getPayMobileConsumerCreditGetCreditRepayResult = get(
  '/pay/mobile/consumer/credit/getCreditRepayResult',
);
export const getPayMobileConsumerCreditExistApplyCredit = get('/pay/mobile/consumer/credit/existApplyCredit');
export const postPayMobileConsumerCreditCreditRepay = post('/pay/mobile/consumer/credit/creditRepay');
export const getPayMobileConsumerCreditGetMemberCredit = get('/pay/mobile/consumer/credit/getMemberCredit');
export const getPayMobileConsumerCreditGetCanUseQuota = get('/pay/mobile/consumer/credit/getCanUseQuota');
export const getPayMobileConsumerCreditGetApplyDetail = get('/pay/mobile/consumer/credit/getApplyDetail');
