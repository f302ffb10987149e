import {get, post} from '../endpoint';

export const getSettleAccountsPlatformScoreSettlementPageReceivableSettlement = get(
  '/settle/accounts/platform/score/settlement/pageReceivableSettlement',
);
export const getSettleAccountsPlatformScoreSettlementPageReceivableSettlementDetail = get(
  '/settle/accounts/platform/score/settlement/pageReceivableSettlementDetail',
);
export const getSettleAccountsPlatformScoreSettlementReceivableExport = get(
  '/settle/accounts/platform/score/settlement/receivable/export',
);
export const getSettleAccountsPlatformScoreSettlementGetReceivablePayProve = get(
  '/settle/accounts/platform/score/settlement/getReceivablePayProve',
);
export const getSettleAccountsPlatformScoreSettlementGetReceivableDetail = get(
  '/settle/accounts/platform/score/settlement/getReceivableDetail',
);
export const getSettleAccountsPlatformScoreSettlementGetPayablePayProve = get(
  '/settle/accounts/platform/score/settlement/getPayablePayProve',
);
export const getSettleAccountsPlatformScoreSettlementGetAllInPayablePayProve = get(
  '/settle/accounts/platform/score/settlement/get/all/in/payable/pay/prove',
);
export const getSettleAccountsPlatformScoreSettlementPagePayableSettlement = get(
  '/settle/accounts/platform/score/settlement/pagePayableSettlement',
);
export const getSettleAccountsPlatformScoreSettlementPagePayableSettlementDetail = get(
  '/settle/accounts/platform/score/settlement/pagePayableSettlementDetail',
);
export const getSettleAccountsPlatformScoreSettlementGetPayableDetail = get(
  '/settle/accounts/platform/score/settlement/getPayableDetail',
);
export const getSettleAccountsPlatformScoreSettlementPayableExport = get(
  '/settle/accounts/platform/score/settlement/payable/export',
);
export const postSettleAccountsPlatformScoreSettlementConfirmPayProve = post(
  '/settle/accounts/platform/score/settlement/confirmPayProve',
);
export const postSettleAccountsPlatformScoreSettlementConfirmAccountComplete = post(
  '/settle/accounts/platform/score/settlement/confirmAccountComplete',
);
export const postSettleAccountsPlatformScoreSettlementPay = post(
  '/settle/accounts/platform/score/settlement/pay',
);
export const postSettleAccountsPlatformScoreSettlementAllInPay = post(
  '/settle/accounts/platform/score/settlement/all/in/pay',
);
