import {get} from '../endpoint';

export const getMemberMobileCommentMallTradeHistoryPage = get(
  '/member/mobile/comment/mall/trade/history/page',
);
export const getMemberMobileCommentMallTradeSummary = get('/member/mobile/comment/mall/trade/summary');
