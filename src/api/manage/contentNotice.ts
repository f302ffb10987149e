import {get, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {Notice} from '../types/content';

/** Column 2 holds the privacy notice and the agreements, 4 the agreement of shop members. */
export const getManageContentNoticeFindAllByColumnType = get<{columnType: Digits}, Notice[]>(
  '/manage/contentNotice/findAllByColumnType',
);
export const postManageContentNoticeUpdateStatus = post('/manage/contentNotice/updateStatus');
export const postManageContentNoticeUpdate = post('/manage/contentNotice/update');
export const getManageContentNoticePage = get('/manage/contentNotice/page');
export const postManageContentNoticeDelete = post('/manage/contentNotice/delete');
export const postManageContentNoticeAdd = post('/manage/contentNotice/add');
export const getManageContentNoticeFindWithOutContent = get('/manage/contentNotice/findWithOutContent');
export const getManageContentNoticeFindNewestNotice = get('/manage/contentNotice/findNewestNotice');
export const getManageContentNoticeGet = get('/manage/contentNotice/get');
