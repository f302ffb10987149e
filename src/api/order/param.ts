/*
 * Defines the order parameter endpoints: receiver day, appointment day and delivery time each have
 * a get and an update path.
 */
import {get, post} from '../endpoint';

export const getOrderParamGetReceiverDay = get('/order/param/get/receiver/day');
export const getOrderParamGetAppointmentDay = get('/order/param/get/appointment/day');
export const getOrderParamGetDeliveryTime = get('/order/param/get/delivery/time');
/**
 * Uses find where its siblings use get, and has no update path here.
 */
export const getOrderParamFindDeliveryDate = get('/order/param/find/delivery/date');
export const postOrderParamUpdateReceiverDay = post('/order/param/update/receiver/day');
export const postOrderParamUpdateAppointmentDay = post('/order/param/update/appointment/day');
export const postOrderParamUpdateDeliveryTime = post('/order/param/update/delivery/time');
