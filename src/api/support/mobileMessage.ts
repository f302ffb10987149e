import {get, post} from '../endpoint';

export const getSupportMobileMessageTradePage = get('/support/mobile/message/trade/page');
export const getSupportMobileMessageNoticePage = get('/support/mobile/message/notice/page');
export const postSupportMobileMessageRead = post('/support/mobile/message/read');
export const getSupportMobileMessageGet = get('/support/mobile/message/get');
export const getSupportMobileMessageSystemPage = get('/support/mobile/message/system/page');
export const getSupportMobileMessageUnreadCount = get('/support/mobile/message/unread/count');
export const postSupportMobileMessageReadAll = post('/support/mobile/message/readAll');
export const getSupportMobileMessageCapitalPage = get('/support/mobile/message/capital/page');
export const getSupportMobileMessagePurchasePage = get('/support/mobile/message/purchase/page');
export const getSupportMobileMessageAfterSalePage = get('/support/mobile/message/afterSale/page');
export const getSupportMobileMessageMarketingPage = get('/support/mobile/message/marketing/page');
