import {get, post} from '../endpoint';

export const getManageSensitiveWordPage = get('/manage/sensitiveWord/page');
export const postManageSensitiveWordFilter = post('/manage/sensitiveWord/filter');
export const postManageSensitiveWordFilterList = post('/manage/sensitiveWord/filterList');
export const postManageSensitiveWordUpdate = post('/manage/sensitiveWord/update');
export const postManageSensitiveWordDelete = post('/manage/sensitiveWord/delete');
export const postManageSensitiveWordDeleteByBatchNo = post('/manage/sensitiveWord/deleteByBatchNo');
export const postManageSensitiveWordAdd = post('/manage/sensitiveWord/add');
