/*
 * Defines the platform's quality process endpoints, close to the purchase and trade sets but not
 * identical. New records go to save rather than create, and there is a base list but no plain
 * list. Code shared across the three process kinds has to allow for these differences.
 */
import {get, post} from '../endpoint';

export const getOrderPlatformQualityProcessPage = get('/order/platform/quality/process/page');
export const getOrderPlatformQualityProcessDelete = get('/order/platform/quality/process/delete');
export const getOrderPlatformQualityProcessBaseList = get('/order/platform/quality/process/base/list');
export const getOrderPlatformQualityProcessGet = get('/order/platform/quality/process/get');
export const getOrderPlatformQualityProcessMemberPage = get('/order/platform/quality/process/member/page');
export const postOrderPlatformQualityProcessUpdate = post('/order/platform/quality/process/update');
export const postOrderPlatformQualityProcessStatusUpdate = post(
  '/order/platform/quality/process/status/update',
);
export const postOrderPlatformQualityProcessSave = post('/order/platform/quality/process/save');
export const postOrderPlatformQualityProcessSaveDefault = post('/order/platform/quality/process/saveDefault');
