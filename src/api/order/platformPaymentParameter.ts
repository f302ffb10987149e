/*
 * Defines payment parameter endpoints in three families that all sit under
 * /order/platform/payment. They are told apart by the segments before parameter: member/common,
 * member, or none. Each family has a find and a create, but list, page, status, delete and channel
 * lookups exist only in some.
 */
import {get, post} from '../endpoint';

export const getOrderPlatformPaymentMemberCommonParameterList = get(
  '/order/platform/payment/member/common/parameter/list',
);
export const getOrderPlatformPaymentMemberCommonParameterFind = get(
  '/order/platform/payment/member/common/parameter/find',
);
export const postOrderPlatformPaymentMemberCommonParameterCreate = post(
  '/order/platform/payment/member/common/parameter/create',
);
/**
 * Without common in the path this is a different family, and the only one with page, status and
 * delete.
 */
export const getOrderPlatformPaymentMemberParameterPage = get(
  '/order/platform/payment/member/parameter/page',
);
export const getOrderPlatformPaymentMemberParameterFind = get(
  '/order/platform/payment/member/parameter/find',
);
export const postOrderPlatformPaymentMemberParameterStatus = post(
  '/order/platform/payment/member/parameter/status',
);
export const postOrderPlatformPaymentMemberParameterDelete = post(
  '/order/platform/payment/member/parameter/delete',
);
export const postOrderPlatformPaymentMemberParameterCreate = post(
  '/order/platform/payment/member/parameter/create',
);
export const getOrderPlatformPaymentParameterFind = get('/order/platform/payment/parameter/find');
/**
 * Narrows the plain parameter path by channel; the two member families have no such path here.
 */
export const getOrderPlatformPaymentParameterChannelFind = get(
  '/order/platform/payment/parameter/channel/find',
);
export const postOrderPlatformPaymentParameterCreate = post('/order/platform/payment/parameter/create');
