import {get, post} from '../endpoint';

export const getOrderQualityGetQualityNo = get('/order/quality/getQualityNo');
export const getOrderQualityGetQualityOrderTo8DPage = get('/order/quality/getQualityOrderTo8DPage');
export const getOrderQualityGetInnerLog = get('/order/quality/getInnerLog');
export const getOrderQualityDetail = get('/order/quality/detail');
export const getOrderQualityGetB2BQualityOrderPage = get('/order/quality/getB2BQualityOrderPage');
export const getOrderQualityGetSrmQualityOrderPage = get('/order/quality/getSRMQualityOrderPage');
export const getOrderQualityGetQualityOrderPage = get('/order/quality/getQualityOrderPage');
export const postOrderQualityDeleteById = post('/order/quality/deleteById');
export const postOrderQualitySubmit = post('/order/quality/submit');
export const postOrderQualitySaveOrUpdate = post('/order/quality/saveOrUpdate');
