import {get} from '../endpoint';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getTemplateMobileMemberChannelMobileFindByInviteCode = get(
  '/template/mobile/memberChannelMobile/findByInviteCode',
);
export const getTemplateMobileMemberChannelMobileFindCurrMemberSuperiorChannel = get(
  '/template/mobile/memberChannelMobile/findCurrMemberSuperiorChannel',
);
export const getTemplateMobileMemberChannelMobileFindUpperChannel = get(
  '/template/mobile/memberChannelMobile/findUpperChannel',
);
export const getTemplateMobilePageTemplateMobileFindAppChannelTemplate = get(
  '/template/mobile/pageTemplateMobile/findAppChannelTemplate',
);
export const getTemplateMobileMemberChannelMobileMemberChannelMain = get(
  '/template/mobile/memberChannelMobile/memberChannelMain',
);
