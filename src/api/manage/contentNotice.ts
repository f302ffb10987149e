import {get, post} from '../endpoint';

export const getManageContentNoticeFindAllByColumnType = get('/manage/contentNotice/findAllByColumnType');
export const postManageContentNoticeUpdateStatus = post('/manage/contentNotice/updateStatus');
export const postManageContentNoticeUpdate = post('/manage/contentNotice/update');
export const getManageContentNoticePage = get('/manage/contentNotice/page');
export const postManageContentNoticeDelete = post('/manage/contentNotice/delete');
export const postManageContentNoticeAdd = post('/manage/contentNotice/add');
export const getManageContentNoticeFindWithOutContent = get('/manage/contentNotice/findWithOutContent');
export const getManageContentNoticeFindNewestNotice = get('/manage/contentNotice/findNewestNotice');
export const getManageContentNoticeGet = get('/manage/contentNotice/get');
