/*
 * Defines the order creation endpoints under /order/create, with the checks, payment lookups and
 * buyer payment that go with them.
 */
import {get, post} from '../endpoint';
import type {PointsPayRequest} from '../types/order';

/**
 * One type argument fixes only the request; the response type stays at post's default.
 */
export const postOrderCreateBuyerPay = post<PointsPayRequest>('/order/create/buyer/pay');
/**
 * Extends the pay path with /result and is a separate get, not part of the pay call.
 */
export const getOrderCreateBuyerPayResult = get('/order/create/buyer/pay/result');
export const postOrderCreateGroup = post('/order/create/group');
export const postOrderCreateCheck = post('/order/create/check');
export const postOrderCreateLrcList = post('/order/create/lrc/list');
export const postOrderCreateAgentLrcList = post('/order/create/agent/lrc/list');
export const postOrderCreateBuyer = post('/order/create/buyer');
export const postOrderCreateAgentPurchase = post('/order/create/agent/purchase');
export const postOrderCreatePaymentFind = post('/order/create/payment/find');
export const postOrderCreatePoints = post('/order/create/points');
