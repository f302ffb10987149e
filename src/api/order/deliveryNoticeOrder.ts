/*
 * Defines the delivery notice endpoints: paged and single reads through get, state changes such as
 * confirm and invalid through post. Vendor and buyer have separate page paths, and b2b and srm
 * have separate create paths. The types stay at the helpers' defaults.
 */
import {get, post} from '../endpoint';

/**
 * deliveryNoticeOrder is a single camel-case segment, unlike delivery/order in the delivery order
 * paths.
 */
export const getOrderDeliveryNoticeOrderVendorPage = get('/order/deliveryNoticeOrder/vendor/page');
export const getOrderDeliveryNoticeOrderDetail = get('/order/deliveryNoticeOrder/detail');
export const getOrderDeliveryNoticeOrderDeliveryHistory = get('/order/deliveryNoticeOrder/deliveryHistory');
export const getOrderDeliveryNoticeOrderDetailPage = get('/order/deliveryNoticeOrder/detail/page');
export const getOrderDeliveryNoticeOrderBuyerPage = get('/order/deliveryNoticeOrder/buyer/page');
export const getOrderDeliveryNoticeOrderCreateDeliveryOrder = get(
  '/order/deliveryNoticeOrder/create/deliveryOrder',
);
export const postOrderDeliveryNoticeOrderB2bCreate = post('/order/deliveryNoticeOrder/b2b/create');
export const postOrderDeliveryNoticeOrderSrmCreate = post('/order/deliveryNoticeOrder/srm/create');
export const postOrderDeliveryNoticeOrderConfirm = post('/order/deliveryNoticeOrder/confirm');
export const postOrderDeliveryNoticeOrderInvalid = post('/order/deliveryNoticeOrder/invalid');
export const postOrderDeliveryNoticeOrderUpdate = post('/order/deliveryNoticeOrder/update');
