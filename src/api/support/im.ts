import {get} from '../endpoint';

export const getSupportImGetChatRecord = get('/support/im/getChatRecord');
export const getSupportImGetUserSig = get('/support/im/getUserSig');
export const getSupportImHistorySession = get('/support/im/historySession');
