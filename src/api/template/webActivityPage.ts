/*
 * Declares the endpoints under /template/web/activityPage, with reads through get and changes
 * through post. Content edits and state changes are kept on separate paths.
 */
import {get, post} from '../endpoint';

export const getTemplateWebActivityPageGet = get('/template/web/activityPage/get');
export const getTemplateWebActivityPageListAdorn = get('/template/web/activityPage/listAdorn');
export const getTemplateWebActivityPagePage = get('/template/web/activityPage/page');
export const postTemplateWebActivityPageAdd = post('/template/web/activityPage/add');
/**
 * Separate from update, so saving the page's adornment and updating its record are two different
 * calls.
 */
export const postTemplateWebActivityPageAdorn = post('/template/web/activityPage/adorn');
export const postTemplateWebActivityPageDelete = post('/template/web/activityPage/delete');
export const postTemplateWebActivityPageEnd = post('/template/web/activityPage/end');
export const postTemplateWebActivityPageOpenOffLine = post('/template/web/activityPage/openOffLine');
/**
 * Start and end are a pair of distinct paths, not one path with a flag.
 */
export const postTemplateWebActivityPageStart = post('/template/web/activityPage/start');
export const postTemplateWebActivityPageUpdate = post('/template/web/activityPage/update');
