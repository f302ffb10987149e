import {get, post} from '../endpoint';

export const getOrderQualityProcessDelete = get('/order/quality/process/delete');
export const getOrderQualityProcessGet = get('/order/quality/process/get');
export const getOrderQualityProcessPage = get('/order/quality/process/page');
export const postOrderQualityProcessUpdate = post('/order/quality/process/update');
export const postOrderQualityProcessUpdateStatus = post('/order/quality/process/update/status');
export const postOrderQualityProcessBaseList = post('/order/quality/process/base/list');
export const postOrderQualityProcessSaveDefault = post('/order/quality/process/saveDefault');
export const postOrderQualityProcessSave = post('/order/quality/process/save');
