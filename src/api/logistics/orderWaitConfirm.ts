/*
 * Reads orders that wait for confirmation and confirms them.
 */
import {get, post} from '../endpoint';

export const getLogisticsOrderWaitConfirmGet = get('/logistics/orderWaitConfirm/get');
export const getLogisticsOrderWaitConfirmPage = get('/logistics/orderWaitConfirm/page');
/**
 * The first Confirm belongs to orderWaitConfirm, the second is the action at the end of the path.
 */
export const postLogisticsOrderWaitConfirmConfirm = post('/logistics/orderWaitConfirm/confirm');
