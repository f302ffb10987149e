/*
 * Defines the member payment parameter endpoints: two gets, one of them by channel, and a post
 * that creates.
 */
import {get, post} from '../endpoint';

export const getOrderMemberPaymentParameterFind = get('/order/member/payment/parameter/find');
export const getOrderMemberPaymentParameterChannelFind = get('/order/member/payment/parameter/channel/find');
export const postOrderMemberPaymentParameterCreate = post('/order/member/payment/parameter/create');
