/*
 * Defines the platform's purchase process endpoints, with reads through get and changes through
 * post. The set matches the trade process one, path ending for path ending, so only the purchase
 * segment tells them apart. Status changes and saving the default have their own paths beside the
 * general update.
 */
import {get, post} from '../endpoint';

export const getOrderPlatformPurchaseProcessMemberPage = get('/order/platform/purchase/process/member/page');
export const getOrderPlatformPurchaseProcessPage = get('/order/platform/purchase/process/page');
export const getOrderPlatformPurchaseProcessBaseList = get('/order/platform/purchase/process/base/list');
export const getOrderPlatformPurchaseProcessGet = get('/order/platform/purchase/process/get');
export const getOrderPlatformPurchaseProcessList = get('/order/platform/purchase/process/list');
export const postOrderPlatformPurchaseProcessUpdate = post('/order/platform/purchase/process/update');
export const postOrderPlatformPurchaseProcessStatusUpdate = post(
  '/order/platform/purchase/process/status/update',
);
export const postOrderPlatformPurchaseProcessDelete = post('/order/platform/purchase/process/delete');
export const postOrderPlatformPurchaseProcessCreate = post('/order/platform/purchase/process/create');
/**
 * saveDefault is a single camel-case segment, unlike status/update just above.
 */
export const postOrderPlatformPurchaseProcessSaveDefault = post(
  '/order/platform/purchase/process/saveDefault',
);
