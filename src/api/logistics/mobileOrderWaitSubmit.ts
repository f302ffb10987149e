import {get, post} from '../endpoint';

export const postLogisticsMobileOrderWaitSubmitUpdate = post('/logistics/mobile/orderWaitSubmit/update');
export const getLogisticsMobileOrderWaitSubmitGet = get('/logistics/mobile/orderWaitSubmit/get');
export const postLogisticsMobileOrderWaitSubmitAdd = post('/logistics/mobile/orderWaitSubmit/add');
