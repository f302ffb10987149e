import {get, post} from '../endpoint';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getOrderMobileContractSignOrderSettleSignDetail = get(
  '/order/mobile/contract/sign/order/settle/sign/detail',
);
export const getOrderMobileElectronicContractsList = get('/order/mobile/electronic/contracts/list');
export const getOrderMobileFeigenProcurementOrderProductList = get(
  '/order/mobile/feigen/procurement/order/product/list',
);
export const getOrderMobileFiledOrderList = get('/order/mobile/filed/order/list');
export const getOrderMobileInitializationPaymentInformation = get(
  '/order/mobile/initialization/payment/information',
);
export const getOrderMobileInquiryList = get('/order/mobile/inquiry/list');
export const getOrderMobileNotarizeEnquiryProductQuotationDetails = get(
  '/order/mobile/notarize/enquiry/product/quotation/details',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceAffirmList = get(
  '/order/mobile/notarize/enquiry/quoted/price/affirm/list',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceAuditList = get(
  '/order/mobile/notarize/enquiry/quoted/price/audit/list',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceAuditListTwo = get(
  '/order/mobile/notarize/enquiry/quoted/price/audit/list/two',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceDetails = get(
  '/order/mobile/notarize/enquiry/quoted/price/details',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceList = get(
  '/order/mobile/notarize/enquiry/quoted/price/list',
);
export const getOrderMobileOrderPayDetails = get('/order/mobile/order/pay/details');
export const getOrderMobilePendingOrderList = get('/order/mobile/pending/order/list');
export const getOrderMobileProcurementOrderList = get('/order/mobile/procurement/order/list');
export const getOrderMobileProcurementReviewedListOne = get('/order/mobile/procurement/reviewed/list/one');
export const getOrderMobileProcurementReviewedListTwo = get('/order/mobile/procurement/reviewed/list/two');
export const getOrderMobileProcurementStayAddList = get('/order/mobile/procurement/stay/add/list');
export const getOrderMobileProcurementSubmitList = get('/order/mobile/procurement/submit/list');
export const getOrderMobilePurchaseReceiptAddList = get('/order/mobile/purchase/receipt/add/list');
export const getOrderMobileReceivingGoodsPendingOrderList = get(
  '/order/mobile/receiving/goods/pending/order/list',
);
export const getOrderMobileSignatureAuthGet = get('/order/mobile/signature/auth/get');
export const getOrderMobileSignatureAuthState = get('/order/mobile/signature/auth/state');
export const getOrderMobileSubmitInquirySheetList = get('/order/mobile/submit/inquiry/sheet/list');
export const getOrderMobileTradingRulesByProductId = get('/order/mobile/trading/rules/by/product/id');
export const getOrderSignatureAuthAuthState = get('/order/signature/auth/auth/state');
export const postOrderMobileAuditSalesInvoice = post('/order/mobile/audit/sales/invoice');
export const postOrderMobileConfirmReceipt = post('/order/mobile/confirm/receipt');
export const postOrderMobileContractSignProcurementSign = post(
  '/order/mobile/contract/sign/procurement/sign',
);
export const postOrderMobileContractSignSettlementOneStepSign = post(
  '/order/mobile/contract/sign/settlement/one/step/sign',
);
export const postOrderMobileElectronicContractsAffirm = post('/order/mobile/electronic/contracts/affirm');
export const postOrderMobileFiledOrderAdd = post('/order/mobile/filed/order/add');
export const postOrderMobileIsWorkFlow = post('/order/mobile/is/work/flow');
export const postOrderMobileManualConfirmReceipt = post('/order/mobile/manual/confirm/receipt');
export const postOrderMobileNotarizeEnquiryQuotedPriceAffirm = post(
  '/order/mobile/notarize/enquiry/quoted/price/affirm',
);
export const postOrderMobileNotarizeEnquiryQuotedPriceAudit = post(
  '/order/mobile/notarize/enquiry/quoted/price/audit',
);
export const postOrderMobileNotarizeEnquiryQuotedPriceAuditTwo = post(
  '/order/mobile/notarize/enquiry/quoted/price/audit/two',
);
export const postOrderMobileNotarizeEnquiryQuotedPriceSubmit = post(
  '/order/mobile/notarize/enquiry/quoted/price/submit',
);
export const postOrderMobilePendingOrderPay = post('/order/mobile/pending/order/pay');
export const postOrderMobileProcurementOrderAdd = post('/order/mobile/procurement/order/add');
export const postOrderMobileProcurementOrderAddReinsurancePolicy = post(
  '/order/mobile/procurement/order/add/reinsurance/policy',
);
export const postOrderMobileProcurementOrderDelete = post('/order/mobile/procurement/order/delete');
export const postOrderMobileProcurementOrderReviewed = post('/order/mobile/procurement/order/reviewed');
export const postOrderMobileProcurementOrderReviewedTwo = post(
  '/order/mobile/procurement/order/reviewed/two',
);
export const postOrderMobileProcurementOrderSubmit = post('/order/mobile/procurement/order/submit');
export const postOrderMobileProcurementOrderSubmitExamine = post(
  '/order/mobile/procurement/order/submit/examine',
);
export const postOrderMobileProcurementOrderUpdate = post('/order/mobile/procurement/order/update');
export const postOrderMobilePurchaseOrderCancel = post('/order/mobile/purchase/order/cancel');
export const postOrderMobilePurchaseReceiptAdd = post('/order/mobile/purchase/receipt/add');
export const postOrderMobileReceivingOrder = post('/order/mobile/receiving/order');
export const postOrderMobileSignatureAuthAgentAuth = post('/order/mobile/signature/auth/agent/auth');
export const postOrderMobileSignatureAuthApply = post('/order/mobile/signature/auth/apply');
export const postOrderMobileSignatureAuthFaceVerify = post('/order/mobile/signature/auth/face/verify');
export const postOrderMobileSignatureAuthLegalRepAuth = post('/order/mobile/signature/auth/legal/rep/auth');
export const postOrderMobileSignatureAuthMobileVerify = post('/order/mobile/signature/auth/mobile/verify');
export const postOrderMobileSignatureAuthMobileVerifyCode = post(
  '/order/mobile/signature/auth/mobile/verify/code',
);
export const postOrderMobileSignatureAuthPaymentVerify = post('/order/mobile/signature/auth/payment/verify');
export const postOrderMobileSignatureAuthPaymentVerifyAmount = post(
  '/order/mobile/signature/auth/payment/verify/amount',
);
export const postOrderMobileSignatureAuthPersonalAuth = post('/order/mobile/signature/auth/personal/auth');
