import {get, type NoArgument, post} from '../endpoint';
import type {Digits, Page} from '../types/common';
import type {Decision, InquiryRecord, InquiryRow, QuotationForOrder, WorklistQuery} from '../types/inquiry';
import type {Instalment, PurchaseOrder, PurchaseOrderForm, PurchaseOrderRow} from '../types/order';
import type {SignatureApplication, SignatureCompany} from '../types/signature';
import type {WarehouseReceiptForm} from '../types/warehouse';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

/** State 4: signed. */
export const getOrderMobileContractSignOrderSettleSignDetail = get<
  {signatureLogId: Digits},
  {state: number; contractUrl: string}
>('/order/mobile/contract/sign/order/settle/sign/detail');
export const getOrderMobileElectronicContractsList = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/electronic/contracts/list',
);
export const getOrderMobileFeigenProcurementOrderProductList = get<
  {orderId: Digits},
  {id: number; productId: number; productName: string; purchaseCount: number; price: number}[]
>('/order/mobile/feigen/procurement/order/product/list');
export const getOrderMobileFiledOrderList = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/filed/order/list',
);
export const getOrderMobileInitializationPaymentInformation = get<
  {productId: Digits; memberId: Digits; memberRoleId: Digits; orderModel: Digits; shopId?: Digits},
  Instalment[]
>('/order/mobile/initialization/payment/information');
export const getOrderMobileInquiryList = get<WorklistQuery, Page<InquiryRow>>('/order/mobile/inquiry/list');
export const getOrderMobileNotarizeEnquiryProductQuotationDetails = get<{id: Digits}, QuotationForOrder>(
  '/order/mobile/notarize/enquiry/product/quotation/details',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceAffirmList = get<WorklistQuery, Page<InquiryRow>>(
  '/order/mobile/notarize/enquiry/quoted/price/affirm/list',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceAuditList = get<WorklistQuery, Page<InquiryRow>>(
  '/order/mobile/notarize/enquiry/quoted/price/audit/list',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceAuditListTwo = get<WorklistQuery, Page<InquiryRow>>(
  '/order/mobile/notarize/enquiry/quoted/price/audit/list/two',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceDetails = get<{id: Digits}, InquiryRecord>(
  '/order/mobile/notarize/enquiry/quoted/price/details',
);
export const getOrderMobileNotarizeEnquiryQuotedPriceList = get<WorklistQuery, Page<InquiryRow>>(
  '/order/mobile/notarize/enquiry/quoted/price/list',
);
export const getOrderMobileOrderPayDetails = get<
  {id: Digits; orderNo: string},
  {paymentInformationId: number; payPrice: number}
>('/order/mobile/order/pay/details');
export const getOrderMobilePendingOrderList = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/pending/order/list',
);
/** All purchase orders; the type is one of the eight of `PurchaseOrder`. */
export const getOrderMobileProcurementOrderList = get<
  WorklistQuery & {type?: Digits},
  Page<PurchaseOrderRow>
>('/order/mobile/procurement/order/list');
export const getOrderMobileProcurementReviewedListOne = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/procurement/reviewed/list/one',
);
export const getOrderMobileProcurementReviewedListTwo = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/procurement/reviewed/list/two',
);
export const getOrderMobileProcurementStayAddList = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/procurement/stay/add/list',
);
export const getOrderMobileProcurementSubmitList = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/procurement/submit/list',
);
export const getOrderMobilePurchaseReceiptAddList = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/purchase/receipt/add/list',
);
export const getOrderMobileReceivingGoodsPendingOrderList = get<WorklistQuery, Page<PurchaseOrderRow>>(
  '/order/mobile/receiving/goods/pending/order/list',
);
export const getOrderMobileSignatureAuthGet = get<NoArgument, SignatureApplication>(
  '/order/mobile/signature/auth/get',
);
/** States: 1 not applied for, 2 under review, 3 refused; any other is certified, as is a record without one. */
export const getOrderMobileSignatureAuthState = get<NoArgument, {state?: number} | null>(
  '/order/mobile/signature/auth/state',
);
export const getOrderMobileSubmitInquirySheetList = get<WorklistQuery, Page<InquiryRow>>(
  '/order/mobile/submit/inquiry/sheet/list',
);
/** A `processEnum` of 24 marks an order that is paid at once. */
export const getOrderMobileTradingRulesByProductId = get<
  {productId: Digits; memberId: Digits; memberRoleId: Digits; shopId?: Digits; orderModelId: Digits},
  {processEnum: Digits}
>('/order/mobile/trading/rules/by/product/id');
/** States: 0 none, 1 not applied for, 2 under review, 3 refused; any other is certified. */
export const getOrderSignatureAuthAuthState = get<NoArgument, {state: number}>(
  '/order/signature/auth/auth/state',
);
/** The id is the warehouse receipt's. */
export const postOrderMobileAuditSalesInvoice = post<{id: number; orderId: number}>(
  '/order/mobile/audit/sales/invoice',
);
/** The id is the delivery batch's. */
export const postOrderMobileConfirmReceipt = post<{id: number; orderId: number}>(
  '/order/mobile/confirm/receipt',
);
export const postOrderMobileContractSignProcurementSign = post<{signatureLogId: number}>(
  '/order/mobile/contract/sign/procurement/sign',
);
export const postOrderMobileContractSignSettlementOneStepSign = post<
  {contractTemplateId: number; contractName: string; contractUrl: string},
  {signatureLogId: number}
>('/order/mobile/contract/sign/settlement/one/step/sign');
export const postOrderMobileElectronicContractsAffirm = post<{id: number}>(
  '/order/mobile/electronic/contracts/affirm',
);
export const postOrderMobileFiledOrderAdd = post<{id: number}>('/order/mobile/filed/order/add');
export const postOrderMobileIsWorkFlow = post<{
  productIds: number[];
  memberId: number;
  memberRoleId: number;
  shopId?: number;
  type: 1;
}>('/order/mobile/is/work/flow');
export const postOrderMobileManualConfirmReceipt = post<{orderId: number}>(
  '/order/mobile/manual/confirm/receipt',
);
export const postOrderMobileNotarizeEnquiryQuotedPriceAffirm = post<Decision>(
  '/order/mobile/notarize/enquiry/quoted/price/affirm',
);
export const postOrderMobileNotarizeEnquiryQuotedPriceAudit = post<Decision>(
  '/order/mobile/notarize/enquiry/quoted/price/audit',
);
export const postOrderMobileNotarizeEnquiryQuotedPriceAuditTwo = post<Decision>(
  '/order/mobile/notarize/enquiry/quoted/price/audit/two',
);
export const postOrderMobileNotarizeEnquiryQuotedPriceSubmit = post<Decision>(
  '/order/mobile/notarize/enquiry/quoted/price/submit',
);
/** The password travels encrypted. For WeChat the answer is JSON text of a `WeChatPayment`. */
export const postOrderMobilePendingOrderPay = post<
  {id: number; paymentInformationId: number; payTypeId: number; payType: number; payPassword?: string},
  string
>('/order/mobile/pending/order/pay');
/** For goods whose trading rule has them paid at once. */
export const postOrderMobileProcurementOrderAdd = post<PurchaseOrderForm, {orderId: number; isPay: boolean}>(
  '/order/mobile/procurement/order/add',
);
export const postOrderMobileProcurementOrderAddReinsurancePolicy = post<PurchaseOrderForm>(
  '/order/mobile/procurement/order/add/reinsurance/policy',
);
export const postOrderMobileProcurementOrderDelete = post<{id: number}>(
  '/order/mobile/procurement/order/delete',
);
export const postOrderMobileProcurementOrderReviewed = post<Decision>(
  '/order/mobile/procurement/order/reviewed',
);
export const postOrderMobileProcurementOrderReviewedTwo = post<Decision>(
  '/order/mobile/procurement/order/reviewed/two',
);
/** State -1 hands the document on. */
export const postOrderMobileProcurementOrderSubmit = post<{id: number; state: -1}>(
  '/order/mobile/procurement/order/submit',
);
/** State -1 hands the document on. */
export const postOrderMobileProcurementOrderSubmitExamine = post<{id: number; state: -1}>(
  '/order/mobile/procurement/order/submit/examine',
);
export const postOrderMobileProcurementOrderUpdate = post<Partial<PurchaseOrder> & {id: number}>(
  '/order/mobile/procurement/order/update',
);
export const postOrderMobilePurchaseOrderCancel = post<{id: number}>('/order/mobile/purchase/order/cancel');
/** The warehouse receipt of a purchase order, with the order's own fields. */
export const postOrderMobilePurchaseReceiptAdd = post<WarehouseReceiptForm>(
  '/order/mobile/purchase/receipt/add',
);
export const postOrderMobileReceivingOrder = post<{orderId: number}>('/order/mobile/receiving/order');
/** Type 1 is the legal representative, 2 an agent. */
export const postOrderMobileSignatureAuthAgentAuth = post<
  SignatureCompany & {signatureAuthLogId: number; authType: 1 | 2; legalRepMobile: string}
>('/order/mobile/signature/auth/agent/auth');
export const postOrderMobileSignatureAuthApply = post<NoArgument, {signatureAuthLogId: number}>(
  '/order/mobile/signature/auth/apply',
);
/** Answers with the address of the page that looks at the user's face. */
export const postOrderMobileSignatureAuthFaceVerify = post<{signatureAuthLogId: number}, {authUrl: string}>(
  '/order/mobile/signature/auth/face/verify',
);
/** Type 1 is the legal representative, 2 an agent. */
export const postOrderMobileSignatureAuthLegalRepAuth = post<
  SignatureCompany & {signatureAuthLogId: number; authType: 1 | 2; legalRepMobile: string}
>('/order/mobile/signature/auth/legal/rep/auth');
export const postOrderMobileSignatureAuthMobileVerify = post<{signatureAuthLogId: number; mobileNo: string}>(
  '/order/mobile/signature/auth/mobile/verify',
);
export const postOrderMobileSignatureAuthMobileVerifyCode = post<{
  signatureAuthLogId: number;
  authcode: string;
}>('/order/mobile/signature/auth/mobile/verify/code');
/** Asks for a small remittance to the company's account, whose amount proves who owns it. */
export const postOrderMobileSignatureAuthPaymentVerify = post<{
  signatureAuthLogId: number;
  bankName: string;
  cardNo: string;
}>('/order/mobile/signature/auth/payment/verify');
export const postOrderMobileSignatureAuthPaymentVerifyAmount = post<{
  signatureAuthLogId: number;
  amount: string;
}>('/order/mobile/signature/auth/payment/verify/amount');
export const postOrderMobileSignatureAuthPersonalAuth = post<{
  signatureAuthLogId: number;
  transactorName: string;
  transactorIdNumber: string;
  transactorMobile: string;
}>('/order/mobile/signature/auth/personal/auth');
