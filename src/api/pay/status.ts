import {get, post} from '../endpoint';

export const getPayStatus = get('/pay/status');
export const postPayTest = post('/pay/test');
