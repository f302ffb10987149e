import {get, post} from '../endpoint';

export const getSupportMessagePage = get('/support/message/page');
export const postSupportMessageInvite = post('/support/message/invite');
export const postSupportMessageRead = post('/support/message/read');
export const postSupportMessageReadAll = post('/support/message/readAll');
