/*
 * Reads, adds and updates app versions; app and version are two path segments here, whereas
 * appDownloadLink is one.
 */
import {get, post} from '../endpoint';

export const getManageAppVersionPage = get('/manage/app/version/page');
export const getManageAppVersionFind = get('/manage/app/version/find');
export const postManageAppVersionUpdate = post('/manage/app/version/update');
export const postManageAppVersionAdd = post('/manage/app/version/add');
