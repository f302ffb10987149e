/*
 * Declares the single detail read that shares the /template/web/activityPage prefix.
 */
import {get} from '../endpoint';

export const getTemplateWebActivityPageGetDetail = get('/template/web/activityPage/getDetail');
