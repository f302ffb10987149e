import {get} from '../endpoint';

export const getOrderQualityProcessEnginePage = get('/order/quality/process/engine/page');
export const getOrderQualityProcessEngineDetail = get('/order/quality/process/engine/detail');
