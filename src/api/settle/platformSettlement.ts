import {get, post} from '../endpoint';

export const getSettleAccountsPlatformSettlementGetCommunicationPayProve = get(
  '/settle/accounts/platform/settlement/getCommunicationPayProve',
);
export const getSettleAccountsPlatformSettlementGetPayablePayProve = get(
  '/settle/accounts/platform/settlement/getPayablePayProve',
);
export const getSettleAccountsPlatformSettlementPagePayableSettlement = get(
  '/settle/accounts/platform/settlement/pagePayableSettlement',
);
export const getSettleAccountsPlatformSettlementPageReceivableSettlement = get(
  '/settle/accounts/platform/settlement/pageReceivableSettlement',
);
export const getSettleAccountsPlatformSettlementGetReceivablePayProve = get(
  '/settle/accounts/platform/settlement/getReceivablePayProve',
);
export const getSettleAccountsPlatformSettlementIsExistsBrokerage = get(
  '/settle/accounts/platform/settlement/isExistsBrokerage',
);
export const getSettleAccountsPlatformSettlementTypeList = get(
  '/settle/accounts/platform/settlement/type/list',
);
export const getSettleAccountsPlatformSettlementChannelList = get(
  '/settle/accounts/platform/settlement/channel/list',
);
export const getSettleAccountsPlatformSettlementGetPayableDetail = get(
  '/settle/accounts/platform/settlement/getPayableDetail',
);
export const getSettleAccountsPlatformSettlementGetReceivableDetail = get(
  '/settle/accounts/platform/settlement/getReceivableDetail',
);
export const getSettleAccountsPlatformSettlementPagePayableSettlementDetail = get(
  '/settle/accounts/platform/settlement/pagePayableSettlementDetail',
);
export const getSettleAccountsPlatformSettlementPageReceivableSettlementDetail = get(
  '/settle/accounts/platform/settlement/pageReceivableSettlementDetail',
);
export const getSettleAccountsPlatformSettlementPayableExport = get(
  '/settle/accounts/platform/settlement/payable/export',
);
export const getSettleAccountsPlatformSettlementReceivableExport = get(
  '/settle/accounts/platform/settlement/receivable/export',
);
export const postSettleAccountsPlatformSettlementPay = post('/settle/accounts/platform/settlement/pay');
export const postSettleAccountsPlatformSettlementConfirmPayProve = post(
  '/settle/accounts/platform/settlement/confirmPayProve',
);
export const postSettleAccountsPlatformSettlementConfirmAccountComplete = post(
  '/settle/accounts/platform/settlement/confirmAccountComplete',
);
export const postSettleAccountsPlatformSettlementCommunicationPay = post(
  '/settle/accounts/platform/settlement/communication/pay',
);
