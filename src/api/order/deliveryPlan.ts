/*
 * Defines the delivery plan endpoints under /order/deliveryPlan. Reads go through get and the
 * update, delete, submit, create and confirm actions through post. Buyer and vendor each have a
 * page path, and b2b and srm each have a create path.
 */
import {get, post} from '../endpoint';

export const getOrderDeliveryPlanOrderProductPage = get('/order/deliveryPlan/order/product/page');
export const getOrderDeliveryPlanDetail = get('/order/deliveryPlan/detail');
export const getOrderDeliveryPlanDeliveryHistory = get('/order/deliveryPlan/deliveryHistory');
export const getOrderDeliveryPlanDetailProductPage = get('/order/deliveryPlan/detail/product/page');
export const getOrderDeliveryPlanBuyerPage = get('/order/deliveryPlan/buyer/page');
export const getOrderDeliveryPlanVendorPage = get('/order/deliveryPlan/vendor/page');
/**
 * Ends in deliveryOrder as one segment, a path below the plan and separate from the
 * /order/delivery/order family.
 */
export const getOrderDeliveryPlanDeliveryOrder = get('/order/deliveryPlan/deliveryOrder');
export const getOrderDeliveryPlanNoticeOrder = get('/order/deliveryPlan/noticeOrder');
export const postOrderDeliveryPlanUpdate = post('/order/deliveryPlan/update');
export const postOrderDeliveryPlanDelete = post('/order/deliveryPlan/delete');
export const postOrderDeliveryPlanSubmit = post('/order/deliveryPlan/submit');
export const postOrderDeliveryPlanB2bCreate = post('/order/deliveryPlan/b2b/create');
export const postOrderDeliveryPlanSrmCreate = post('/order/deliveryPlan/srm/create');
export const postOrderDeliveryPlanConfirm = post('/order/deliveryPlan/confirm');
