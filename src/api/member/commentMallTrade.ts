import {get} from '../endpoint';

export const getMemberCommentMallTradeHistoryPage = get('/member/comment/mall/trade/history/page');
export const getMemberCommentMallTradeSummary = get('/member/comment/mall/trade/summary');
