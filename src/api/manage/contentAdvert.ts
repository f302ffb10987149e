/*
 * Reads adverts for display and maintains them. The read by column type is typed; the maintaining
 * calls take and give plain records.
 */
import {get, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {Advert} from '../types/content';

/**
 * The columnType is required, and the reply is a bare array without paging.
 */
export const getManageContentAdvertFindAllByColumnType = get<{columnType: Digits}, Advert[]>(
  '/manage/contentAdvert/findAllByColumnType',
);
/**
 * The status has a path of its own beside update, so the two changes are separate requests.
 */
export const postManageContentAdvertUpdateStatus = post('/manage/contentAdvert/updateStatus');
export const postManageContentAdvertUpdate = post('/manage/contentAdvert/update');
export const getManageContentAdvertPage = get('/manage/contentAdvert/page');
export const postManageContentAdvertDelete = post('/manage/contentAdvert/delete');
export const postManageContentAdvertAdd = post('/manage/contentAdvert/add');
export const getManageContentAdvertGet = get('/manage/contentAdvert/get');
