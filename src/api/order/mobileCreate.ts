import {get, post} from '../endpoint';

export const getOrderMobileCreateFindDeliveryDate = get('/order/mobile/create/find/delivery/date');
export const postOrderMobileCreateCheck = post('/order/mobile/create/check');
export const postOrderMobileCreateLrcList = post('/order/mobile/create/lrc/list');
export const postOrderMobileCreateBuyer = post('/order/mobile/create/buyer');
export const postOrderMobileCreatePaymentFind = post('/order/mobile/create/payment/find');
export const postOrderMobileCreateGroup = post('/order/mobile/create/group');
export const getOrderMobileCreateBuyerPayResult = get('/order/mobile/create/buyer/pay/result');
export const postOrderMobileCreatePoints = post('/order/mobile/create/points');
export const postOrderMobileCreateBuyerPay = post('/order/mobile/create/buyer/pay');
export const postOrderMobileCreateB2b = post('/order/mobile/create/b2b');
