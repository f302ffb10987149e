import {get, post} from '../endpoint';
import type {CreditDetail} from '../types/account';
import type {Digits} from '../types/common';

export const getPayCreditApplyGetCreditDetail = get<{id: Digits}, CreditDetail>(
  '/pay/credit/apply/getCreditDetail',
);
export const getPayCreditApplyPageItemsByConsumer = get('/pay/credit/apply/pageItemsByConsumer');
export const getPayCreditApplyPageWaitSubmitCreditApply = get('/pay/credit/apply/pageWaitSubmitCreditApply');
export const postPayCreditApplyDeleteCreditApply = post('/pay/credit/apply/deleteCreditApply');
export const postPayCreditApplySubmitCreditApply = post('/pay/credit/apply/submitCreditApply');
export const postPayCreditApplyAddCreditApply = post('/pay/credit/apply/addCreditApply');
export const getPayCreditApplyPageCreditApply = get('/pay/credit/apply/pageCreditApply');
export const getPayCreditApplyPageCredit = get('/pay/credit/apply/pageCredit');
export const getPayCreditApplyPageCreditTradeRecord = get('/pay/credit/apply/pageCreditTradeRecord');
export const getPayCreditApplyPageCreditOverdue = get('/pay/credit/apply/pageCreditOverdue');
export const getPayCreditApplyGetCreditBillDetail = get('/pay/credit/apply/getCreditBillDetail');
export const getPayCreditApplyGetCreditRepayResult = get('/pay/credit/apply/getCreditRepayResult');
export const postPayCreditApplyCreditRepay = post('/pay/credit/apply/creditRepay');
export const getPayCreditApplyGetApplyDetail = get('/pay/credit/apply/getApplyDetail');
