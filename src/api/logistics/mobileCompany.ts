import {get, post} from '../endpoint';

export const getLogisticsMobileCompanyList = get('/logistics/mobile/company/list');
export const postLogisticsMobileCompanyAdd = post('/logistics/mobile/company/add');
