import {get, type NoArgument, post} from '../endpoint';
import type {Page, Paging} from '../types/common';
import type {
  CommentSummary,
  ComplaintSummary,
  CreditHistoryQuery,
  CreditQuery,
  MembershipRecord,
} from '../types/member';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getMemberMobileInfoDetailCreditAftersaleHistoryPage = get<
  CreditHistoryQuery,
  Page<{remark: string; product: string; comment: string; createTime: string; star: number}>
>('/member/mobile/info/detail/credit/aftersale/history/page');
export const getMemberMobileInfoDetailCreditAftersaleSummary = get<CreditQuery, CommentSummary>(
  '/member/mobile/info/detail/credit/aftersale/summary',
);
export const getMemberMobileInfoDetailCreditComplainHistoryPage = get<
  CreditHistoryQuery,
  Page<{createTime: string; reason: string; content: string}>
>('/member/mobile/info/detail/credit/complain/history/page');
export const getMemberMobileInfoDetailCreditComplainSummary = get<CreditQuery, ComplaintSummary>(
  '/member/mobile/info/detail/credit/complain/summary',
);
export const getMemberMobileInfoDetailCreditTradeHistoryPage = get<
  CreditHistoryQuery,
  Page<{id: number; product: string; comment: string; createTime: string; star: number}>
>('/member/mobile/info/detail/credit/trade/history/page');
export const getMemberMobileInfoDetailCreditTradeSummary = get<CreditQuery, CommentSummary>(
  '/member/mobile/info/detail/credit/trade/summary',
);
export const getMemberMobileInfoPage = get<Paging, Page<MembershipRecord>>('/member/mobile/info/page');
/** Sends a code to the user's phone. */
export const postMemberMobileSecurityLogoffSms = post<NoArgument>('/member/mobile/security/logoff/sms');
/** A refusal lists the conditions that the account doesn't meet. */
export const postMemberMobileSecurityLogoff = post<
  {reason: string; smsCode: string},
  {title: string; text: string}[]
>('/member/mobile/security/logoff');
