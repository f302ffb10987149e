/*
 * Reads and changes orders that wait to be submitted. The bodies are untyped here, whereas the
 * mobile add and update take a LogisticsOrderForm.
 */
import {get, post} from '../endpoint';

export const getLogisticsOrderWaitSubmitGet = get('/logistics/orderWaitSubmit/get');
export const getLogisticsOrderWaitSubmitPage = get('/logistics/orderWaitSubmit/page');
export const postLogisticsOrderWaitSubmitAdd = post('/logistics/orderWaitSubmit/add');
export const postLogisticsOrderWaitSubmitDelete = post('/logistics/orderWaitSubmit/delete');
/**
 * The first Submit belongs to orderWaitSubmit, the second is the action at the end of the path.
 */
export const postLogisticsOrderWaitSubmitSubmit = post('/logistics/orderWaitSubmit/submit');
export const postLogisticsOrderWaitSubmitUpdate = post('/logistics/orderWaitSubmit/update');
