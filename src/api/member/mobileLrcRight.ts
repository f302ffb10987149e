import {get} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {PointsRecord, UpperMember} from '../types/member';

export const getMemberMobileLrcRightPage = get<
  Paging,
  Page<{memberId: number; validateId: number; memberName: string; score: number}>
>('/member/mobile/lrc/right/page');
/** Scopes: 1 all, 2 points gained, 3 points used. */
export const getMemberMobileLrcRightDetailPage = get<
  Paging & {scope: Digits; validateId: Digits; memberId: Digits},
  Page<PointsRecord>
>('/member/mobile/lrc/right/detail/page');
/** Types: 0 all, 1 points gained, 2 points used. */
export const getMemberMobileLrcRightShopDetailPage = get<
  Paging & UpperMember & {type: Digits},
  Page<PointsRecord> & {currentPoint: number}
>('/member/mobile/lrc/right/shop/detail/page');
export const getMemberMobileLrcRightPointGet = get<
  {memberId: Digits; roleId: Digits},
  {platformScore: number; memberScore: number}
>('/member/mobile/lrc/right/point/get');
