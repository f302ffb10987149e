import {get, post} from '../endpoint';

export const getManageMemberAdvertFindAllByColumnType = get('/manage/memberAdvert/findAllByColumnType');
export const getManageMemberAdvertGet = get('/manage/memberAdvert/get');
export const getManageMemberAdvertPage = get('/manage/memberAdvert/page');
export const postManageMemberAdvertUpdateStatus = post('/manage/memberAdvert/updateStatus');
export const postManageMemberAdvertUpdate = post('/manage/memberAdvert/update');
export const postManageMemberAdvertDelete = post('/manage/memberAdvert/delete');
export const postManageMemberAdvertAdd = post('/manage/memberAdvert/add');
