import {get, post} from '../endpoint';

export const getManageMemberColumnAll = get('/manage/member/column/all');
export const getManageMemberColumnAllByMarket = get('/manage/member/column/allByMarket');
export const getManageMemberColumnPage = get('/manage/member/column/page');
export const getManageMemberColumnGet = get('/manage/member/column/get');
export const getManageMemberColumnHot = get('/manage/member/column/hot');
export const postManageMemberColumnUpdate = post('/manage/member/column/update');
export const postManageMemberColumnUpdateStatus = post('/manage/member/column/updateStatus');
export const postManageMemberColumnDelete = post('/manage/member/column/delete');
export const postManageMemberColumnAdd = post('/manage/member/column/add');
