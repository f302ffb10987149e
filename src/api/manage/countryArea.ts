import {get, post} from '../endpoint';

export const getManageCountryAreaGetTelCode = get('/manage/countryArea/getTelCode');
export const postManageCountryAreaUpdateStatus = post('/manage/countryArea/updateStatus');
export const postManageCountryAreaGetCountryAreaList = post('/manage/countryArea/getCountryAreaList');
