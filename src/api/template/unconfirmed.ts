import {get, type NoArgument} from '../endpoint';
import type {Digits} from '../types/common';
import type {CategoryTemplate, MallOwner, ShopRecord, UpperChannel} from '../types/mall';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getTemplateMobileMemberChannelMobileFindByInviteCode = get<{inviteCode: string}, ShopRecord>(
  '/template/mobile/memberChannelMobile/findByInviteCode',
);
export const getTemplateMobileMemberChannelMobileFindCurrMemberSuperiorChannel = get<
  {memberName: string},
  ShopRecord[]
>('/template/mobile/memberChannelMobile/findCurrMemberSuperiorChannel');
export const getTemplateMobileMemberChannelMobileFindUpperChannel = get<NoArgument, UpperChannel[]>(
  '/template/mobile/memberChannelMobile/findUpperChannel',
);
export const getTemplateMobilePageTemplateMobileFindAppChannelTemplate = get<
  {templateId: Digits; memberId?: Digits; roleId?: Digits; shopId?: Digits},
  CategoryTemplate
>('/template/mobile/pageTemplateMobile/findAppChannelTemplate');
export const getTemplateMobileMemberChannelMobileMemberChannelMain = get<
  {siteId?: Digits; shopId?: Digits; memberId?: Digits; roleId?: Digits},
  MallOwner
>('/template/mobile/memberChannelMobile/memberChannelMain');
