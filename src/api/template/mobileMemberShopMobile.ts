import {get, post} from '../endpoint';

export const getTemplateMobileMemberShopMobilePopularStore = get(
  '/template/mobile/memberShopMobile/popularStore',
);
export const getTemplateMobileMemberShopMobileMemberShopMain = get(
  '/template/mobile/memberShopMobile/memberShopMain',
);
export const getTemplateMobileMemberShopMobileMemberShopList = get(
  '/template/mobile/memberShopMobile/memberShopList',
);
export const postTemplateMobileMemberShopMobileMemberShopInGoodsList = post(
  '/template/mobile/memberShopMobile/memberShopInGoodsList',
);
export const postTemplateMobileMemberShopMobileCollect = post('/template/mobile/memberShopMobile/collect');
export const getTemplateMobileMemberShopMobileCollectList = get(
  '/template/mobile/memberShopMobile/collectList',
);
export const getTemplateMobileMemberShopMobileFindByMemberIdAndRoleId = get(
  '/template/mobile/memberShopMobile/findByMemberIdAndRoleId',
);
export const getTemplateMobileMemberShopMobileFindById = get('/template/mobile/memberShopMobile/findById');
export const getTemplateMobileMemberShopMobilePopularStoreMsg = get(
  '/template/mobile/memberShopMobile/popularStoreMsg',
);
export const getTemplateMobileMemberShopMobileNewAddStore = get(
  '/template/mobile/memberShopMobile/newAddStore',
);
