/*
 * Binds the buyer's order paths under /order/buyer. The freight call comes first and is the only
 * one with type arguments; the others leave their shapes unstated. After it come the get reads and
 * then the post calls, named after their paths. Two large branches are create, which covers the
 * ways to start an order, and validate, which covers steps such as grading, submitting, paying,
 * receiving and contract confirmation. The constants share no state, so any sequence of steps is
 * up to the caller.
 */
import {get, post} from '../endpoint';
import type {FreightGoods} from '../types/logistics';

/**
 * The first type argument is the request and the second the answer, a bare number rather than an
 * object with a price field. Callers can use it directly in arithmetic.
 */
export const postOrderBuyerProductFreeFreight = post<
  {
    /** Without it the answer is what the freight comes to at least. */
    receiverAddressId?: number;
    /**
     * Each element has to satisfy FreightGoods and also carry memberId, roleId and refPrice; the
     * intersection makes the compiler reject one that lacks any of these three. Two products go in
     * as two elements of one request, and a single number comes back for the whole list.
     */
    productFreightDetailList: (FreightGoods & {memberId: number; roleId: number; refPrice: number})[];
  },
  number
>('/order/buyer/product/free/freight');
export const getOrderBuyerFindRequisition = get('/order/buyer/find/requisition');
export const getOrderBuyerTakePage = get('/order/buyer/take/page');
export const getOrderBuyerTakePageItems = get('/order/buyer/take/page/items');
export const getOrderBuyerTakeDetail = get('/order/buyer/take/detail');
export const getOrderBuyerValidateDeliveryPage = get('/order/buyer/validate/delivery/page');
/**
 * Path segments mini, app and code are separate here, so the name has a capital at each.
 */
export const getOrderBuyerDeliveryMiniAppCode = get('/order/buyer/delivery/mini/app/code');
export const getOrderBuyerValidateGradeOnePage = get('/order/buyer/validate/grade/one/page');
export const getOrderBuyerValidateGradeOneDetail = get('/order/buyer/validate/grade/one/detail');
export const getOrderBuyerValidateGradeTwoPage = get('/order/buyer/validate/grade/two/page');
export const getOrderBuyerValidateGradeTwoDetail = get('/order/buyer/validate/grade/two/detail');
export const getOrderBuyerValidateSubmitPage = get('/order/buyer/validate/submit/page');
export const getOrderBuyerValidateSubmitDetail = get('/order/buyer/validate/submit/detail');
export const getOrderBuyerValidatePayResult = get('/order/buyer/validate/pay/result');
export const getOrderBuyerValidatePayPage = get('/order/buyer/validate/pay/page');
export const getOrderBuyerValidatePayDetail = get('/order/buyer/validate/pay/detail');
/**
 * Three reads have similar names: validate/pay/type, create/pay/types and payment/type/all. They
 * are different endpoints, and the branch, validate or create, is the safest guide to the right
 * one.
 */
export const getOrderBuyerValidatePayType = get('/order/buyer/validate/pay/type');
export const getOrderBuyerCreatePage = get('/order/buyer/create/page');
export const getOrderBuyerCreatePageItems = get('/order/buyer/create/page/items');
/**
 * Receive appears in three places: receive/detail here, create/receive/page and validate/receive
 * with its page and detail. The create branch has no receive detail of its own.
 */
export const getOrderBuyerReceiveDetail = get('/order/buyer/receive/detail');
export const getOrderBuyerCreateReceivePage = get('/order/buyer/create/receive/page');
export const getOrderBuyerValidateReceivePage = get('/order/buyer/validate/receive/page');
export const getOrderBuyerValidateReceiveDetail = get('/order/buyer/validate/receive/detail');
export const getOrderBuyerValidateConfirmElectronicContractPage = get(
  '/order/buyer/validate/confirm/electronic/contract/page',
);
export const getOrderBuyerValidateConfirmElectronicContractDetail = get(
  '/order/buyer/validate/confirm/electronic/contract/detail',
);
export const getOrderBuyerCreatePurchasePage = get('/order/buyer/create/purchase/page');
export const getOrderBuyerCreatePurchaseTypes = get('/order/buyer/create/purchase/types');
/**
 * This is a get on create/update/payment/find, while create/payment/find is built with post. Both
 * the helper and the path differ, so changing the prefix of one name doesn't give the other.
 */
export const getOrderBuyerCreateUpdatePaymentFind = get('/order/buyer/create/update/payment/find');
export const getOrderBuyerCreateDetail = get('/order/buyer/create/detail');
export const getOrderBuyerCreateSrmPage = get('/order/buyer/create/srm/page');
export const getOrderBuyerCreatePayTypes = get('/order/buyer/create/pay/types');
/**
 * Although its path says change, this one is built with get. Changes to srm, materiel and
 * requisition go through post.
 */
export const getOrderBuyerChangeVersion = get('/order/buyer/change/version');
export const getOrderBuyerPage = get('/order/buyer/page');
export const getOrderBuyerPaymentTypeAll = get('/order/buyer/payment/type/all');
export const getOrderBuyerCreateRequisitionPage = get('/order/buyer/create/requisition/page');
/**
 * The second Get comes from the path itself, get/delivery/time. The post counterpart is
 * update/delivery/time, hence UpdateDeliveryTime.
 */
export const getOrderBuyerGetDeliveryTime = get('/order/buyer/get/delivery/time');
export const getOrderBuyerFindDeliveryDate = get('/order/buyer/find/delivery/date');
export const getOrderBuyerMaterielPage = get('/order/buyer/materiel/page');
export const getOrderBuyerOrderTypeAll = get('/order/buyer/order/type/all');
export const getOrderBuyerExport = get('/order/buyer/export');
export const getOrderBuyerDetail = get('/order/buyer/detail');
export const getOrderBuyerValidatePageItems = get('/order/buyer/validate/page/items');
/**
 * Page items exist at four levels: here for the whole buyer list, and under take, create and
 * validate for those pages.
 */
export const getOrderBuyerPageItems = get('/order/buyer/page/items');
/**
 * For take, both gradings, submit and contract confirmation, the batch path is the single path
 * plus /batch.
 */
export const postOrderBuyerTakeBatch = post('/order/buyer/take/batch');
export const postOrderBuyerTake = post('/order/buyer/take');
export const postOrderBuyerValidateGradeOne = post('/order/buyer/validate/grade/one');
export const postOrderBuyerValidateGradeOneBatch = post('/order/buyer/validate/grade/one/batch');
export const postOrderBuyerValidateGradeTwo = post('/order/buyer/validate/grade/two');
export const postOrderBuyerValidateGradeTwoBatch = post('/order/buyer/validate/grade/two/batch');
export const postOrderBuyerValidateSubmitBatch = post('/order/buyer/validate/submit/batch');
export const postOrderBuyerValidateSubmit = post('/order/buyer/validate/submit');
/**
 * Pay has no batch endpoint, and neither do validate/receive and validate/receive/confirm, so
 * these steps differ from the gradings and submit around them.
 */
export const postOrderBuyerValidatePay = post('/order/buyer/validate/pay');
/**
 * For b2b, srm and purchase the update path extends the create path, as in create/b2b and
 * create/b2b/update. Materiel and requisition put the verb first instead, as in update/materiel.
 */
export const postOrderBuyerCreateB2bUpdate = post('/order/buyer/create/b2b/update');
export const postOrderBuyerCreateSrmUpdate = post('/order/buyer/create/srm/update');
export const postOrderBuyerCreateB2b = post('/order/buyer/create/b2b');
export const postOrderBuyerCreateSrm = post('/order/buyer/create/srm');
export const postOrderBuyerCreateReceive = post('/order/buyer/create/receive');
export const postOrderBuyerValidateReceive = post('/order/buyer/validate/receive');
/**
 * Confirming is a separate call below validate/receive, and calling one doesn't call the other
 * from here.
 */
export const postOrderBuyerValidateReceiveConfirm = post('/order/buyer/validate/receive/confirm');
export const postOrderBuyerValidateUpdatePromisedDeliveryDate = post(
  '/order/buyer/validate/update/promised/delivery/date',
);
export const postOrderBuyerValidateConfirmElectronicContractBatch = post(
  '/order/buyer/validate/confirm/electronic/contract/batch',
);
export const postOrderBuyerValidateConfirmElectronicContract = post(
  '/order/buyer/validate/confirm/electronic/contract',
);
export const postOrderBuyerCreatePurchaseUpdate = post('/order/buyer/create/purchase/update');
export const postOrderBuyerCreatePurchase = post('/order/buyer/create/purchase');
/**
 * Delete and submit under create each have a batch twin. They name no order kind, unlike the b2b,
 * srm and purchase calls.
 */
export const postOrderBuyerCreateDelete = post('/order/buyer/create/delete');
export const postOrderBuyerCreateDeleteBatch = post('/order/buyer/create/delete/batch');
export const postOrderBuyerCreateSubmitBatch = post('/order/buyer/create/submit/batch');
export const postOrderBuyerCreateSubmit = post('/order/buyer/create/submit');
export const postOrderBuyerCreatePaymentFind = post('/order/buyer/create/payment/find');
/**
 * This delete hangs off the general page, whereas create/delete belongs to the create branch.
 */
export const postOrderBuyerPageDelete = post('/order/buyer/page/delete');
export const postOrderBuyerCancel = post('/order/buyer/cancel');
export const postOrderBuyerChangeSrm = post('/order/buyer/change/srm');
export const postOrderBuyerUpdateDeliveryTime = post('/order/buyer/update/delivery/time');
export const postOrderBuyerUpdateMateriel = post('/order/buyer/update/materiel');
/**
 * Change, create and update are three endpoints for materiel, and requisition has the same three.
 * Srm has change too, but its create and update sit under create/srm.
 */
export const postOrderBuyerChangeMateriel = post('/order/buyer/change/materiel');
export const postOrderBuyerCreateMateriel = post('/order/buyer/create/materiel');
export const postOrderBuyerRefund = post('/order/buyer/refund');
export const postOrderBuyerUpdateRequisition = post('/order/buyer/update/requisition');
export const postOrderBuyerChangeRequisition = post('/order/buyer/change/requisition');
export const postOrderBuyerCreateRequisition = post('/order/buyer/create/requisition');
export const postOrderBuyerInvoice = post('/order/buyer/invoice');
