import {get, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {GoodsToComment, TradeComment} from '../types/member';

export const getMemberMobileCommentReceivePage = get<Paging, Page<TradeComment>>(
  '/member/mobile/comment/receive/page',
);
export const getMemberMobileCommentCompletePage = get<Paging, Page<TradeComment>>(
  '/member/mobile/comment/complete/page',
);
export const postMemberMobileCommentSave = post<{
  orderProductId: number;
  star: number;
  comment: string;
  pics: string[];
}>('/member/mobile/comment/save');
export const getMemberMobileCommentWaitPage = get<Paging, Page<GoodsToComment>>(
  '/member/mobile/comment/wait/page',
);
export const getMemberMobileCommentOrderProductGet = get<{id: Digits}, GoodsToComment>(
  '/member/mobile/comment/order/product/get',
);
export const getMemberMobileCommentProductCommentGet = get('/member/mobile/comment/product/comment/get');
