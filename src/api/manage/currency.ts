import {post} from '../endpoint';

export const postManageCurrencyUpdateStatus = post('/manage/currency/updateStatus');
export const postManageCurrencyGetCurrencyList = post('/manage/currency/getCurrencyList');
