/*
 * Defines the platform's order management reads, including the export, through get, plus one post
 * that confirms a payment.
 */
import {get, post} from '../endpoint';

export const getOrderPlatformManagePayConfirmPage = get('/order/platform/manage/pay/confirm/page');
export const getOrderPlatformManagePayConfirmDetail = get('/order/platform/manage/pay/confirm/detail');
export const getOrderPlatformManagePage = get('/order/platform/manage/page');
export const getOrderPlatformManageExport = get('/order/platform/manage/export');
export const getOrderPlatformManageDetail = get('/order/platform/manage/detail');
export const getOrderPlatformManagePageItems = get('/order/platform/manage/page/items');
/**
 * Shares the pay/confirm prefix with the page and detail gets above.
 */
export const postOrderPlatformManagePayConfirm = post('/order/platform/manage/pay/confirm');
