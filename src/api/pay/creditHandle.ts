import {get, post} from '../endpoint';

export const getPayCreditHandleGetApplyDetail = get('/pay/credit/handle/getApplyDetail');
export const getPayCreditHandleGetCreditBillDetail = get('/pay/credit/handle/getCreditBillDetail');
export const getPayCreditHandleGetCreditDetail = get('/pay/credit/handle/getCreditDetail');
export const getPayCreditHandlePageCredit = get('/pay/credit/handle/pageCredit');
export const getPayCreditHandlePageCreditChildApply = get('/pay/credit/handle/pageCreditChildApply');
export const getPayCreditHandlePageCreditChildWaitConfirmVerifyApply = get(
  '/pay/credit/handle/pageCreditChildWaitConfirmVerifyApply',
);
export const getPayCreditHandlePageCreditChildWaitSubmitApply = get(
  '/pay/credit/handle/pageCreditChildWaitSubmitApply',
);
export const getPayCreditHandlePageCreditChildWaitVerifyApplyStepOne = get(
  '/pay/credit/handle/pageCreditChildWaitVerifyApplyStepOne',
);
export const getPayCreditHandlePageCreditChildWaitVerifyApplyStepThree = get(
  '/pay/credit/handle/pageCreditChildWaitVerifyApplyStepThree',
);
export const getPayCreditHandlePageCreditChildWaitVerifyApplyStepTwo = get(
  '/pay/credit/handle/pageCreditChildWaitVerifyApplyStepTwo',
);
export const getPayCreditHandlePageCreditOverdue = get('/pay/credit/handle/pageCreditOverdue');
export const getPayCreditHandlePageCreditTradeRecord = get('/pay/credit/handle/pageCreditTradeRecord');
export const getPayCreditHandlePageItemsBySupplier = get('/pay/credit/handle/pageItemsBySupplier');
export const postPayCreditHandleAdjustQuota = post('/pay/credit/handle/adjustQuota');
export const postPayCreditHandleConfirmVerifyCreditApply = post(
  '/pay/credit/handle/confirmVerifyCreditApply',
);
export const postPayCreditHandleCreditConfirmRepay = post('/pay/credit/handle/creditConfirmRepay');
export const postPayCreditHandleSubmitVerifyCreditApply = post('/pay/credit/handle/submitVerifyCreditApply');
export const postPayCreditHandleUpdateStatus = post('/pay/credit/handle/updateStatus');
export const postPayCreditHandleUpdateVerify = post('/pay/credit/handle/updateVerify');
export const postPayCreditHandleVerifyStepOne = post('/pay/credit/handle/verifyStepOne');
export const postPayCreditHandleVerifyStepThree = post('/pay/credit/handle/verifyStepThree');
export const postPayCreditHandleVerifyStepTwo = post('/pay/credit/handle/verifyStepTwo');
