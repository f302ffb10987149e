import {get, post} from '../endpoint';

export const getSupportPlatformPage = get('/support/platform/page');
export const postSupportPlatformRead = post('/support/platform/read');
export const postSupportPlatformReadAll = post('/support/platform/readAll');
export const postSupportPlatformSend = post('/support/platform/send');
