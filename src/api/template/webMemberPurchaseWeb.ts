/*
 * Declares the web endpoints for member purchase pages. Beside the list, main, collect and
 * current-member paths it has reads for active and newly added members and a post for exiting.
 * Nothing here is typed beyond what get and post supply by default.
 */
import {get, post} from '../endpoint';

export const getTemplateWebMemberPurchaseWebActiveMemberPurchase = get(
  '/template/web/memberPurchaseWeb/activeMemberPurchase',
);
export const getTemplateWebMemberPurchaseWebCollectList = get('/template/web/memberPurchaseWeb/collectList');
/**
 * Names member and role together in its path, where the logistics and process groups have a lookup
 * by several ids.
 */
export const getTemplateWebMemberPurchaseWebFindByMemberIdAndRoleId = get(
  '/template/web/memberPurchaseWeb/findByMemberIdAndRoleId',
);
export const getTemplateWebMemberPurchaseWebFindCurrMemberPurchase = get(
  '/template/web/memberPurchaseWeb/findCurrMemberPurchase',
);
export const getTemplateWebMemberPurchaseWebMemberPurchaseList = get(
  '/template/web/memberPurchaseWeb/memberPurchaseList',
);
export const getTemplateWebMemberPurchaseWebMemberPurchaseMain = get(
  '/template/web/memberPurchaseWeb/memberPurchaseMain',
);
export const getTemplateWebMemberPurchaseWebNewAddMemberPurchase = get(
  '/template/web/memberPurchaseWeb/newAddMemberPurchase',
);
export const postTemplateWebMemberPurchaseWebCollect = post('/template/web/memberPurchaseWeb/collect');
/**
 * Exiting has its own post and is not part of saveCurrMemberPurchase.
 */
export const postTemplateWebMemberPurchaseWebExitMemberPurchase = post(
  '/template/web/memberPurchaseWeb/exitMemberPurchase',
);
export const postTemplateWebMemberPurchaseWebSaveCurrMemberPurchase = post(
  '/template/web/memberPurchaseWeb/saveCurrMemberPurchase',
);
