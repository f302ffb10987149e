/*
 * Calls for logistics companies, with reads as GET and changes as POST. No fields are typed here,
 * so an argument may be left out and a reply's fields are unknown until the caller narrows them.
 */
import {get, post} from '../endpoint';

export const getLogisticsCompanyGet = get('/logistics/company/get');
export const getLogisticsCompanyPage = get('/logistics/company/page');
export const postLogisticsCompanyAdd = post('/logistics/company/add');
export const postLogisticsCompanyDelete = post('/logistics/company/delete');
export const postLogisticsCompanyEnable = post('/logistics/company/enable');
export const postLogisticsCompanyUpdate = post('/logistics/company/update');
