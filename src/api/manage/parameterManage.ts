import {get, post} from '../endpoint';

export const getManageParameterManagePage = get('/manage/parameter/manage/page');
export const postManageParameterManageUpdate = post('/manage/parameter/manage/update');
export const postManageParameterManageUpdateState = post('/manage/parameter/manage/update/state');
