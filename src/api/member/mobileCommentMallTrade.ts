import {get} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {GoodsComment, StarLevel} from '../types/member';

export const getMemberMobileCommentMallTradeHistoryPage = get<
  Paging & {shopType?: Digits; productId: Digits; starLevel: StarLevel},
  Page<GoodsComment>
>('/member/mobile/comment/mall/trade/history/page');
export const getMemberMobileCommentMallTradeSummary = get<
  {shopType?: Digits; productId: Digits},
  {avgStar?: number; rows: {star: number; sum: number}[]}
>('/member/mobile/comment/mall/trade/summary');
