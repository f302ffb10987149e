import {get, post} from '../endpoint';

export const getOrderReceiveOrderPage = get('/order/receive/order/page');
export const getOrderReceiveOrderReceiveOrderByQualityCreate = get(
  '/order/receive/order/receiveOrderByQualityCreate',
);
export const getOrderReceiveOrderDetail = get('/order/receive/order/detail');
export const getOrderReceiveOrderDetailProductPage = get('/order/receive/order/detail/product/page');
export const getOrderReceiveOrderDeliveryPage = get('/order/receive/order/delivery/page');
export const postOrderReceiveOrderInvalid = post('/order/receive/order/invalid');
export const postOrderReceiveOrderUpdate = post('/order/receive/order/update');
export const postOrderReceiveOrderCreate = post('/order/receive/order/create');
