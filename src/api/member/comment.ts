import {get, post} from '../endpoint';

export const getMemberCommentConsumerCountTradeHistoryPage = get(
  '/member/comment/consumer/count/trade/history/page',
);
export const getMemberCommentConsumerCountTradeSummary = get('/member/comment/consumer/count/trade/summary');
export const getMemberCommentConsumerOrderTradeDetail = get('/member/comment/consumer/order/trade/detail');
export const getMemberCommentConsumerReceiveTradeHistoryGet = get(
  '/member/comment/consumer/receive/trade/history/get',
);
export const getMemberCommentConsumerReceiveTradeHistoryPage = get(
  '/member/comment/consumer/receive/trade/history/page',
);
export const getMemberCommentConsumerSendTradeHistoryGet = get(
  '/member/comment/consumer/send/trade/history/get',
);
export const getMemberCommentConsumerSendTradeHistoryPage = get(
  '/member/comment/consumer/send/trade/history/page',
);
export const getMemberCommentSupplyCountTradeHistoryPage = get(
  '/member/comment/supply/count/trade/history/page',
);
export const getMemberCommentSupplyCountTradeSummary = get('/member/comment/supply/count/trade/summary');
export const getMemberCommentSupplyOrderTradeDetail = get('/member/comment/supply/order/trade/detail');
export const getMemberCommentSupplyReceiveTradeHistoryGet = get(
  '/member/comment/supply/receive/trade/history/get',
);
export const getMemberCommentSupplyReceiveTradeHistoryPage = get(
  '/member/comment/supply/receive/trade/history/page',
);
export const getMemberCommentSupplySendTradeHistoryGet = get('/member/comment/supply/send/trade/history/get');
export const getMemberCommentSupplySendTradeHistoryPage = get(
  '/member/comment/supply/send/trade/history/page',
);
export const postMemberCommentConsumerOrderTradeSubmit = post('/member/comment/consumer/order/trade/submit');
export const postMemberCommentConsumerSendTradeHistoryUpdate = post(
  '/member/comment/consumer/send/trade/history/update',
);
export const postMemberCommentSupplyOrderTradeSubmit = post('/member/comment/supply/order/trade/submit');
export const postMemberCommentSupplyReceiveShowEvaluationUpdate = post(
  '/member/comment/supply/receive/show/evaluation/update',
);
export const postMemberCommentSupplyReceiveTradeHistoryReply = post(
  '/member/comment/supply/receive/trade/history/reply',
);
export const postMemberCommentSupplySendTradeHistoryUpdate = post(
  '/member/comment/supply/send/trade/history/update',
);
