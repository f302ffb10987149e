import {get, post} from '../endpoint';

export const getOrderVendorValidateSubmitPage = get('/order/vendor/validate/submit/page');
export const getOrderVendorValidateSubmitDetail = get('/order/vendor/validate/submit/detail');
export const postOrderVendorValidateSubmitOrderContractTextSave = post(
  '/order/vendor/validate/submit/order/contract/text/save',
);
export const postOrderVendorValidateSubmitFreightUpdate = post(
  '/order/vendor/validate/submit/freight/update',
);
export const postOrderVendorValidateSubmitPaymentUpdate = post(
  '/order/vendor/validate/submit/payment/update',
);
export const postOrderVendorValidateSubmit = post('/order/vendor/validate/submit');
export const getOrderVendorValidateVerifyPage = get('/order/vendor/validate/verify/page');
export const postOrderVendorValidateVerify = post('/order/vendor/validate/verify');
export const getOrderVendorValidateGradeOnePage = get('/order/vendor/validate/grade/one/page');
export const getOrderVendorValidateGradeOneDetail = get('/order/vendor/validate/grade/one/detail');
export const getOrderVendorValidateGradeTwoPage = get('/order/vendor/validate/grade/two/page');
export const getOrderVendorValidateGradeTwoDetail = get('/order/vendor/validate/grade/two/detail');
export const postOrderVendorValidateGradeOneBatch = post('/order/vendor/validate/grade/one/batch');
export const postOrderVendorValidateGradeOne = post('/order/vendor/validate/grade/one');
export const postOrderVendorValidateGradeTwoBatch = post('/order/vendor/validate/grade/two/batch');
export const postOrderVendorValidateGradeTwo = post('/order/vendor/validate/grade/two');
export const getOrderVendorValidateDeliveryProduct = get('/order/vendor/validate/delivery/product');
export const getOrderVendorValidateDeliveryDetail = get('/order/vendor/validate/delivery/detail');
export const getOrderVendorValidateDeliveryPage = get('/order/vendor/validate/delivery/page');
export const postOrderVendorValidateDeliveryConfirm = post('/order/vendor/validate/delivery/confirm');
export const getOrderVendorValidateReceiptConfirmPage = get('/order/vendor/validate/receipt/confirm/page');
export const postOrderVendorValidateReceiptConfirm = post('/order/vendor/validate/receipt/confirm');
export const getOrderVendorValidatePayConfirmPage = get('/order/vendor/validate/pay/confirm/page');
export const getOrderVendorValidatePayConfirmDetail = get('/order/vendor/validate/pay/confirm/detail');
export const postOrderVendorValidatePayConfirm = post('/order/vendor/validate/pay/confirm');
export const getOrderVendorValidateConfirmPage = get('/order/vendor/validate/confirm/page');
export const getOrderVendorValidateConfirmDetail = get('/order/vendor/validate/confirm/detail');
export const postOrderVendorValidateConfirm = post('/order/vendor/validate/confirm');
export const getOrderVendorValidatePageItems = get('/order/vendor/validate/page/items');
export const postOrderVendorValidateSellDelivery = post('/order/vendor/validate/sell/delivery');
export const postOrderVendorValidateUpdatePromisedDeliveryDate = post(
  '/order/vendor/validate/update/promised/delivery/date',
);
export const getOrderVendorTakePage = get('/order/vendor/take/page');
export const getOrderVendorTakePageItems = get('/order/vendor/take/page/items');
export const getOrderVendorTakeDetail = get('/order/vendor/take/detail');
export const postOrderVendorTakeBatch = post('/order/vendor/take/batch');
export const postOrderVendorTake = post('/order/vendor/take');
export const getOrderVendorCreateLogisticsDetail = get('/order/vendor/create/logistics/detail');
export const getOrderVendorCreateLogisticsPage = get('/order/vendor/create/logistics/page');
export const getOrderVendorCreateAgentPayTypes = get('/order/vendor/create/agent/pay/types');
export const postOrderVendorCreateSellDelivery = post('/order/vendor/create/sell/delivery');
export const postOrderVendorCreateAgentOrder = post('/order/vendor/create/agent/order');
export const postOrderVendorCreateAgentPaymentFind = post('/order/vendor/create/agent/payment/find');
export const getOrderVendorSellDeliveryDetail = get('/order/vendor/sell/delivery/detail');
export const getOrderVendorSellDeliveryPage = get('/order/vendor/sell/delivery/page');
export const getOrderVendorLogisticsProductPage = get('/order/vendor/logistics/product/page');
export const getOrderVendorGetOrderMode = get('/order/vendor/get/order/mode');
export const getOrderVendorPage = get('/order/vendor/page');
export const getOrderVendorDetailCoupon = get('/order/vendor/detail/coupon');
export const getOrderVendorDetailCouponPage = get('/order/vendor/detail/coupon/page');
export const getOrderVendorDetailPromotion = get('/order/vendor/detail/promotion');
export const getOrderVendorGeneratePayLink = get('/order/vendor/generate/pay/link');
export const getOrderVendorOrderTypeAll = get('/order/vendor/order/type/all');
export const getOrderVendorMiniAppCode = get('/order/vendor/mini/app/code');
export const getOrderVendorExport = get('/order/vendor/export');
export const getOrderVendorDetail = get('/order/vendor/detail');
export const getOrderVendorPageItems = get('/order/vendor/page/items');
export const postOrderVendorTransfer = post('/order/vendor/transfer');
export const postOrderVendorTransferPreview = post('/order/vendor/transfer/preview');
export const postOrderVendorTerminate = post('/order/vendor/terminate');
export const postOrderVendorCancel = post('/order/vendor/cancel');
