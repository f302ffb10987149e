import {get, post} from '../endpoint';

export const getManageSeoPage = get('/manage/seo/page');
export const getManageSeoByType = get('/manage/seo/byType');
export const getManageSeoGet = get('/manage/seo/get');
export const postManageSeoUpdate = post('/manage/seo/update');
export const postManageSeoUpdateStatus = post('/manage/seo/updateStatus');
export const postManageSeoDelete = post('/manage/seo/delete');
export const postManageSeoAdd = post('/manage/seo/add');
