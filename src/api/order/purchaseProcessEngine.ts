import {get} from '../endpoint';

export const getOrderPurchaseProcessEnginePage = get('/order/purchase/process/engine/page');
export const getOrderPurchaseProcessEngineSrmPage = get('/order/purchase/process/engine/srm/page');
export const getOrderPurchaseProcessEngineGet = get('/order/purchase/process/engine/get');
