import {get, post} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {
  ApplyCondition,
  FormAnswers,
  FormFieldGroup,
  LevelHistoryRow,
  LevelRightInfo,
  MallKind,
  MemberProfile,
  MemberRight,
  MembershipCard,
  RightHistoryRow,
  UpperMember,
} from '../types/member';

export const getMemberMobileInfoDetailRightSpendHistoryPage = get<
  Paging & MallKind & UpperMember,
  Page<RightHistoryRow>
>('/member/mobile/info/detail/right/spend/history/page');
export const getMemberMobileInfoDetailRightHistoryPage = get<
  Paging & MallKind & UpperMember,
  Page<RightHistoryRow>
>('/member/mobile/info/detail/right/history/page');
export const getMemberMobileInfoDetailLevelHistoryPage = get<
  Paging & MallKind & UpperMember,
  Page<LevelHistoryRow>
>('/member/mobile/info/detail/level/history/page');
export const getMemberMobileInfoDetailLevelRightBasic = get<MallKind & Partial<UpperMember>, LevelRightInfo>(
  '/member/mobile/info/detail/level/right/basic',
);
export const getMemberMobileInfoDetailBasic = get<MallKind & Partial<UpperMember>, MemberProfile>(
  '/member/mobile/info/detail/basic',
);
/** A membership's data carries its two ids, the user's own none. */
export const postMemberMobileInfoDetailUpdate = post<{
  detail: FormAnswers;
  memberId?: number;
  validateId?: number;
}>('/member/mobile/info/detail/update');
/** The user's own data, or that of one membership. The groups may come bare or in a record. */
export const getMemberMobileInfoDetailUpdateGet = get<
  {memberId?: Digits; validateId?: Digits},
  FormFieldGroup[] | {groups: FormFieldGroup[]}
>('/member/mobile/info/detail/update/get');
export const getMemberMobileInfoShopRightSpendHistoryPage = get<Paging & UpperMember, Page<RightHistoryRow>>(
  '/member/mobile/info/shop/right/spend/history/page',
);
export const getMemberMobileInfoShopRightHistoryPage = get<Paging & UpperMember, Page<RightHistoryRow>>(
  '/member/mobile/info/shop/right/history/page',
);
export const getMemberMobileInfoShopLevelHistoryPage = get<Paging & UpperMember, Page<LevelHistoryRow>>(
  '/member/mobile/info/shop/level/history/page',
);
export const getMemberMobileInfoShopLevelRightBasic = get<UpperMember, LevelRightInfo>(
  '/member/mobile/info/shop/level/right/basic',
);
/** For an application that was rejected, `postMemberMobileInfoDepositDetailUpdate` takes its place. */
export const postMemberMobileInfoApply = post<UpperMember & {status: number; depositDetails: FormAnswers}>(
  '/member/mobile/info/apply',
);
export const getMemberMobileInfoDepositDetail = get<
  UpperMember & {status: Digits},
  {groups: FormFieldGroup[]}
>('/member/mobile/info/deposit/detail');
export const postMemberMobileInfoDepositDetailUpdate = post<
  UpperMember & {status: number; depositDetails: FormAnswers}
>('/member/mobile/info/deposit/detail/update');
export const getMemberMobileInfoApplyRights = get<UpperMember, MemberRight[]>(
  '/member/mobile/info/apply/rights',
);
export const getMemberMobileInfoApplyCondition = get<UpperMember, ApplyCondition>(
  '/member/mobile/info/apply/condition',
);
export const getMemberMobileInfoApplyDepositDetail = get<UpperMember & {status: Digits}, FormFieldGroup[]>(
  '/member/mobile/info/apply/deposit/detail',
);
export const getMemberMobileInfoMinePage = get<Paging, Page<MembershipCard>>('/member/mobile/info/mine/page');
export const getMemberMobileInfoUsersPage = get('/member/mobile/info/users/page');
