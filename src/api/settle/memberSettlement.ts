import {get, post} from '../endpoint';

export const getSettleAccountsMemberSettlementCommunicationPayResult = get(
  '/settle/accounts/member/settlement/communication/pay/result',
);
export const getSettleAccountsMemberSettlementGetPayablePayProve = get(
  '/settle/accounts/member/settlement/getPayablePayProve',
);
export const getSettleAccountsMemberSettlementPagePayableSettlement = get(
  '/settle/accounts/member/settlement/pagePayableSettlement',
);
export const getSettleAccountsMemberSettlementPagePayableLogisticsSettlement = get(
  '/settle/accounts/member/settlement/pagePayableLogisticsSettlement',
);
export const getSettleAccountsMemberSettlementPagePayableProductionNoticeSettlement = get(
  '/settle/accounts/member/settlement/pagePayableProductionNoticeSettlement',
);
export const getSettleAccountsMemberSettlementPagePayableOrderSettlement = get(
  '/settle/accounts/member/settlement/pagePayableOrderSettlement',
);
export const getSettleAccountsMemberSettlementGetPayableDetail = get(
  '/settle/accounts/member/settlement/getPayableDetail',
);
export const getSettleAccountsMemberSettlementGetPayableCommunicationPayProve = get(
  '/settle/accounts/member/settlement/getPayableCommunicationPayProve',
);
export const getSettleAccountsMemberSettlementGetCommunicationPayTradeNo = get(
  '/settle/accounts/member/settlement/get/communication/pay/tradeNo',
);
export const postSettleAccountsMemberSettlementPay = post('/settle/accounts/member/settlement/pay');
export const postSettleAccountsMemberSettlementBuyerPayableSettlementExport = post(
  '/settle/accounts/member/settlement/buyer/PayableSettlement/export',
);
export const postSettleAccountsMemberSettlementBatchPay = post(
  '/settle/accounts/member/settlement/batch/pay',
);
export const postSettleAccountsMemberSettlementCommunicationPay = post(
  '/settle/accounts/member/settlement/communication/pay',
);
export const getSettleAccountsMemberSettlementPageReceivableSettlement = get(
  '/settle/accounts/member/settlement/pageReceivableSettlement',
);
export const getSettleAccountsMemberSettlementPageReceivableLogisticsSettlement = get(
  '/settle/accounts/member/settlement/pageReceivableLogisticsSettlement',
);
export const getSettleAccountsMemberSettlementPageReceivableProductionNoticeSettlement = get(
  '/settle/accounts/member/settlement/pageReceivableProductionNoticeSettlement',
);
export const getSettleAccountsMemberSettlementPageReceivableOrderSettlement = get(
  '/settle/accounts/member/settlement/pageReceivableOrderSettlement',
);
export const getSettleAccountsMemberSettlementGetReceivablePayProve = get(
  '/settle/accounts/member/settlement/getReceivablePayProve',
);
export const getSettleAccountsMemberSettlementGetReceivableDetail = get(
  '/settle/accounts/member/settlement/getReceivableDetail',
);
export const getSettleAccountsMemberSettlementGetReceivableCommunicationPayProve = get(
  '/settle/accounts/member/settlement/getReceivableCommunicationPayProve',
);
export const postSettleAccountsMemberSettlementVendorReceivableSettlementExport = post(
  '/settle/accounts/member/settlement/vendor/ReceivableSettlement/export',
);
export const postSettleAccountsMemberSettlementBatchConfirmPayProve = post(
  '/settle/accounts/member/settlement/batch/confirmPayProve',
);
export const postSettleAccountsMemberSettlementBatchConfirmAccountComplete = post(
  '/settle/accounts/member/settlement/batch/confirmAccountComplete',
);
export const postSettleAccountsMemberSettlementConfirmPayProve = post(
  '/settle/accounts/member/settlement/confirmPayProve',
);
export const postSettleAccountsMemberSettlementConfirmAccountComplete = post(
  '/settle/accounts/member/settlement/confirmAccountComplete',
);
export const getSettleAccountsMemberSettlementAccountStatementCoordinationInvoiceList = get(
  '/settle/accounts/member/settlement/accountStatement/coordination/invoiceList',
);
export const getSettleAccountsMemberSettlementAccountStatementCoordinationInvoiceListStatus = get(
  '/settle/accounts/member/settlement/accountStatement/coordination/InvoiceList/status',
);
export const getSettleAccountsMemberSettlementAccountStatementTobeInvoiceListStatus = get(
  '/settle/accounts/member/settlement/accountStatement/tobe/invoiceList/status',
);
export const getSettleAccountsMemberSettlementAccountStatementInvoiceListStatus = get(
  '/settle/accounts/member/settlement/accountStatement/InvoiceList/status',
);
export const getSettleAccountsMemberSettlementAccountStatementInvoiceRowList = get(
  '/settle/accounts/member/settlement/accountStatement/Invoice/rowList',
);
export const getSettleAccountsMemberSettlementAccountStatementDetail = get(
  '/settle/accounts/member/settlement/accountStatement/detail',
);
export const getSettleAccountsMemberSettlementAccountStatementInvoiceReconciliationRows = get(
  '/settle/accounts/member/settlement/accountStatement/Invoice/reconciliationRows',
);
export const getSettleAccountsMemberSettlementAccountStatementAddPageInvoicingProcess = get(
  '/settle/accounts/member/settlement/accountStatement/add/pageInvoicingProcess',
);
export const getSettleAccountsMemberSettlementAccountStatementInvoiceList = get(
  '/settle/accounts/member/settlement/accountStatement/invoiceList',
);
export const postSettleAccountsMemberSettlementAccountStatementCoordinationExport = post(
  '/settle/accounts/member/settlement/accountStatement/coordination/export',
);
export const postSettleAccountsMemberSettlementAccountStatementCoordinationInvoiceConfirm = post(
  '/settle/accounts/member/settlement/accountStatement/coordination/invoice/confirm',
);
export const postSettleAccountsMemberSettlementAccountStatementCoordinationInvoiceReturn = post(
  '/settle/accounts/member/settlement/accountStatement/coordination/invoice/return',
);
export const postSettleAccountsMemberSettlementAccountStatementTobeExport = post(
  '/settle/accounts/member/settlement/accountStatement/tobe/export',
);
export const postSettleAccountsMemberSettlementAccountStatementDelete = post(
  '/settle/accounts/member/settlement/accountStatement/delete',
);
export const postSettleAccountsMemberSettlementAccountStatementSubmit = post(
  '/settle/accounts/member/settlement/accountStatement/submit',
);
export const postSettleAccountsMemberSettlementAccountStatementAddOrUpdateInvoice = post(
  '/settle/accounts/member/settlement/accountStatement/addOrUpdateInvoice',
);
export const getSettleAccountsMemberSettlementPageReceiptInvoice = get(
  '/settle/accounts/member/settlement/pageReceiptInvoice',
);
export const getSettleAccountsMemberSettlementGetInvoiceProveDetail = get(
  '/settle/accounts/member/settlement/getInvoiceProveDetail',
);
export const getSettleAccountsMemberSettlementGetReturnInvoiceProveDetail = get(
  '/settle/accounts/member/settlement/getReturnInvoiceProveDetail',
);
export const getSettleAccountsMemberSettlementPageInvoicingProcessList = get(
  '/settle/accounts/member/settlement/pageInvoicingProcess/List',
);
export const getSettleAccountsMemberSettlementGetInvoiceProve = get(
  '/settle/accounts/member/settlement/getInvoiceProve',
);
export const postSettleAccountsMemberSettlementInvoiceProve = post(
  '/settle/accounts/member/settlement/invoiceProve',
);
export const postSettleAccountsMemberSettlementInvoiceByReturn = post(
  '/settle/accounts/member/settlement/invoiceByReturn',
);
export const postSettleAccountsMemberSettlementBatchInvoiceProve = post(
  '/settle/accounts/member/settlement/batch/invoice/prove',
);
export const postSettleAccountsMemberSettlementGenerateBatchInvoiceProve = post(
  '/settle/accounts/member/settlement/generate/batch/invoice/prove',
);
export const postSettleAccountsMemberSettlementGetInvoiceProve = post(
  '/settle/accounts/member/settlement/getInvoiceProve',
);
