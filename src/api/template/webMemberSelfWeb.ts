/*
 * Declares the web endpoints for a member's own mall page: two reads and the save that pairs with
 * findCurrMemberSelf.
 */
import {get, post} from '../endpoint';

export const getTemplateWebMemberSelfWebFindCurrMemberSelf = get(
  '/template/web/memberSelfWeb/findCurrMemberSelf',
);
export const getTemplateWebMemberSelfWebMemberSelfMain = get('/template/web/memberSelfWeb/memberSelfMain');
export const postTemplateWebMemberSelfWebSaveCurrMemberSelf = post(
  '/template/web/memberSelfWeb/saveCurrMemberSelf',
);
