/*
 * Defines the delivery order endpoints, with separate list and create paths for b2b and srm but
 * shared detail, invalid and update paths.
 */
import {get, post} from '../endpoint';

/**
 * The path splits into delivery/order, so the DeliveryOrder in the name is two segments, not one.
 */
export const getOrderDeliveryOrderReceivePage = get('/order/delivery/order/receive/page');
export const getOrderDeliveryOrderDetail = get('/order/delivery/order/detail');
export const getOrderDeliveryOrderDetailProductPage = get('/order/delivery/order/detail/product/page');
export const getOrderDeliveryOrderB2bPage = get('/order/delivery/order/b2b/page');
export const getOrderDeliveryOrderSrmPage = get('/order/delivery/order/srm/page');
export const postOrderDeliveryOrderInvalid = post('/order/delivery/order/invalid');
export const postOrderDeliveryOrderUpdate = post('/order/delivery/order/update');
export const postOrderDeliveryOrderB2bCreate = post('/order/delivery/order/b2b/create');
export const postOrderDeliveryOrderSrmCreate = post('/order/delivery/order/srm/create');
