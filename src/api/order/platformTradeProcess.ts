/*
 * Defines the platform's trade process endpoints, with reads through get and changes through post.
 * The path endings are the same as for purchase processes, so a change to one set may be wanted in
 * the other.
 */
import {get, post} from '../endpoint';

export const getOrderPlatformTradeProcessMemberPage = get('/order/platform/trade/process/member/page');
export const getOrderPlatformTradeProcessPage = get('/order/platform/trade/process/page');
/**
 * base/list and the plain list are two separate paths, so neither stands in for the other.
 */
export const getOrderPlatformTradeProcessBaseList = get('/order/platform/trade/process/base/list');
export const getOrderPlatformTradeProcessGet = get('/order/platform/trade/process/get');
export const getOrderPlatformTradeProcessList = get('/order/platform/trade/process/list');
export const postOrderPlatformTradeProcessUpdate = post('/order/platform/trade/process/update');
export const postOrderPlatformTradeProcessStatusUpdate = post('/order/platform/trade/process/status/update');
export const postOrderPlatformTradeProcessDelete = post('/order/platform/trade/process/delete');
export const postOrderPlatformTradeProcessCreate = post('/order/platform/trade/process/create');
export const postOrderPlatformTradeProcessSaveDefault = post('/order/platform/trade/process/saveDefault');
