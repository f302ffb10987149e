/*
 * Defines the platform payment endpoints, with lists, items and detail through get and changes
 * through post.
 */
import {get, post} from '../endpoint';

export const getOrderPlatformPaymentPage = get('/order/platform/payment/page');
export const getOrderPlatformPaymentMemberPage = get('/order/platform/payment/member/page');
export const getOrderPlatformPaymentItems = get('/order/platform/payment/items');
export const getOrderPlatformPaymentDetail = get('/order/platform/payment/detail');
export const postOrderPlatformPaymentUpdate = post('/order/platform/payment/update');
/**
 * Status has its own path, separate from the general update, and is not followed by /update as in
 * the process endpoints.
 */
export const postOrderPlatformPaymentStatus = post('/order/platform/payment/status');
export const postOrderPlatformPaymentDelete = post('/order/platform/payment/delete');
export const postOrderPlatformPaymentCreate = post('/order/platform/payment/create');
