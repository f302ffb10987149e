import {get, post} from '../endpoint';

export const getOrderMobileBuyerValidateDeliveryPage = get('/order/mobile/buyer/validate/delivery/page');
export const getOrderMobileBuyerValidateGradeOnePage = get('/order/mobile/buyer/validate/grade/one/page');
export const postOrderMobileBuyerValidateGradeOne = post('/order/mobile/buyer/validate/grade/one');
export const getOrderMobileBuyerValidateGradeTwoPage = get('/order/mobile/buyer/validate/grade/two/page');
export const postOrderMobileBuyerValidateGradeTwo = post('/order/mobile/buyer/validate/grade/two');
export const getOrderMobileBuyerValidateSubmitPage = get('/order/mobile/buyer/validate/submit/page');
export const postOrderMobileBuyerValidateSubmit = post('/order/mobile/buyer/validate/submit');
export const getOrderMobileBuyerValidatePayPage = get('/order/mobile/buyer/validate/pay/page');
export const getOrderMobileBuyerValidatePayType = get('/order/mobile/buyer/validate/pay/type');
export const postOrderMobileBuyerValidateReceiveConfirm = post(
  '/order/mobile/buyer/validate/receive/confirm',
);
export const getOrderMobileBuyerValidateReceivePage = get('/order/mobile/buyer/validate/receive/page');
export const getOrderMobileBuyerPage = get('/order/mobile/buyer/page');
export const postOrderMobileBuyerPageDelete = post('/order/mobile/buyer/page/delete');
export const getOrderMobileBuyerPageItems = get('/order/mobile/buyer/page/items');
export const postOrderMobileBuyerCancel = post('/order/mobile/buyer/cancel');
export const postOrderMobileBuyerRefund = post('/order/mobile/buyer/refund');
export const postOrderMobileBuyerUpdateDeliveryTime = post('/order/mobile/buyer/update/delivery/time');
export const getOrderMobileBuyerDetail = get('/order/mobile/buyer/detail');
export const getOrderMobileBuyerValidatePayResult = get('/order/mobile/buyer/validate/pay/result');
export const postOrderMobileBuyerValidatePay = post('/order/mobile/buyer/validate/pay');
