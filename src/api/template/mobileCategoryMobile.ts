import {get} from '../endpoint';

export const getTemplateMobileCategoryMobileEnterpriseCategory = get(
  '/template/mobile/categoryMobile/enterpriseCategory',
);
export const getTemplateMobileCategoryMobileChannelMemberCategory = get(
  '/template/mobile/categoryMobile/channelMemberCategory',
);
export const getTemplateMobileCategoryMobileSelfMemberCategory = get(
  '/template/mobile/categoryMobile/selfMemberCategory',
);
export const getTemplateMobileCategoryMobileCheckCategory = get(
  '/template/mobile/categoryMobile/checkCategory',
);
