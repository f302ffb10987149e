import {get, type NoArgument, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {MessageRecord, UnreadCounts} from '../types/message';

export const getSupportMobileMessageTradePage = get<Paging, Page<MessageRecord>>(
  '/support/mobile/message/trade/page',
);
export const getSupportMobileMessageNoticePage = get<Paging, Page<MessageRecord>>(
  '/support/mobile/message/notice/page',
);
export const postSupportMobileMessageRead = post<{id: number}>('/support/mobile/message/read');
export const getSupportMobileMessageGet = get<{id: Digits}, MessageRecord>('/support/mobile/message/get');
export const getSupportMobileMessageSystemPage = get<Paging, Page<MessageRecord>>(
  '/support/mobile/message/system/page',
);
export const getSupportMobileMessageUnreadCount = get<NoArgument, UnreadCounts>(
  '/support/mobile/message/unread/count',
);
export const postSupportMobileMessageReadAll = post<NoArgument>('/support/mobile/message/readAll');
export const getSupportMobileMessageCapitalPage = get<Paging, Page<MessageRecord>>(
  '/support/mobile/message/capital/page',
);
export const getSupportMobileMessagePurchasePage = get<Paging, Page<MessageRecord>>(
  '/support/mobile/message/purchase/page',
);
export const getSupportMobileMessageAfterSalePage = get<Paging, Page<MessageRecord>>(
  '/support/mobile/message/afterSale/page',
);
export const getSupportMobileMessageMarketingPage = get('/support/mobile/message/marketing/page');
