/*
 * Finds and updates the app download link, with plain records both ways.
 */
import {get, post} from '../endpoint';

export const getManageAppDownloadLinkFind = get('/manage/appDownloadLink/find');
export const postManageAppDownloadLinkUpdate = post('/manage/appDownloadLink/update');
