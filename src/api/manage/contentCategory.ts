/*
 * Reads and maintains content categories. Replies are typed as one PlainRecord even where the path
 * speaks of all, so a caller that expects a list must narrow the data first.
 */
import {get, post} from '../endpoint';

export const getManageContentCategoryAll = get('/manage/contentCategory/all');
export const getManageContentCategoryRecommend = get('/manage/contentCategory/recommend');
export const getManageContentCategoryGet = get('/manage/contentCategory/get');
export const postManageContentCategoryUpdate = post('/manage/contentCategory/update');
export const postManageContentCategoryDelete = post('/manage/contentCategory/delete');
export const postManageContentCategoryAdd = post('/manage/contentCategory/add');
