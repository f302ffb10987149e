import {get, post} from '../endpoint';

export const getManageHotWordGetHotWord = get('/manage/hotWord/getHotWord');
export const postManageHotWordUpdate = post('/manage/hotWord/update');
export const postManageHotWordDelBatch = post('/manage/hotWord/delBatch');
export const postManageHotWordUpdateStatus = post('/manage/hotWord/updateStatus');
export const postManageHotWordInsertBatch = post('/manage/hotWord/insertBatch');
export const postManageHotWordGetHotWordList = post('/manage/hotWord/getHotWordList');
