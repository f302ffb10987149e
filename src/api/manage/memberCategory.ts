import {get, post} from '../endpoint';

export const getManageMemberCategoryGet = get('/manage/member/category/get');
export const getManageMemberCategoryAll = get('/manage/member/category/all');
export const getManageMemberCategoryRecommend = get('/manage/member/category/recommend');
export const postManageMemberCategoryUpdate = post('/manage/member/category/update');
export const postManageMemberCategoryDelete = post('/manage/member/category/delete');
export const postManageMemberCategoryAdd = post('/manage/member/category/add');
