import {get, post} from '../endpoint';

export const getMemberPlatformCommentOrderTradeHistoryGet = get(
  '/member/platform/comment/order/trade/history/get',
);
export const getMemberPlatformCommentOrderTradeHistoryPage = get(
  '/member/platform/comment/order/trade/history/page',
);
export const getMemberPlatformCommentTradeHistoryPage = get('/member/platform/comment/trade/history/page');
export const getMemberPlatformCommentTradePage = get('/member/platform/comment/trade/page');
export const getMemberPlatformCommentTradeSummary = get('/member/platform/comment/trade/summary');
export const postMemberPlatformCommentOrderTradeHistoryDelete = post(
  '/member/platform/comment/order/trade/history/delete',
);
export const postMemberPlatformCommentOrderTradeHistoryUpdateStatus = post(
  '/member/platform/comment/order/trade/history/update/status',
);
