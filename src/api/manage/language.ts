import {post} from '../endpoint';

export const postManageLanguageUpdateStatus = post('/manage/language/updateStatus');
export const postManageLanguageGetLanguageList = post('/manage/language/getLanguageList');
