/*
 * Declares the web endpoints for member process pages. Their paths follow the same pattern as
 * those of memberLogisticsWeb, with the process segment in place of logistics.
 */
import {get, post} from '../endpoint';

export const getTemplateWebMemberProcessWebCollectList = get('/template/web/memberProcessWeb/collectList');
export const getTemplateWebMemberProcessWebFindByIdIn = get('/template/web/memberProcessWeb/findByIdIn');
/**
 * Forms a pair with the saveCurrMemberProcess post, which writes through a separate path.
 */
export const getTemplateWebMemberProcessWebFindCurrMemberProcess = get(
  '/template/web/memberProcessWeb/findCurrMemberProcess',
);
export const getTemplateWebMemberProcessWebMemberProcessList = get(
  '/template/web/memberProcessWeb/memberProcessList',
);
export const getTemplateWebMemberProcessWebMemberProcessMain = get(
  '/template/web/memberProcessWeb/memberProcessMain',
);
export const postTemplateWebMemberProcessWebCollect = post('/template/web/memberProcessWeb/collect');
export const postTemplateWebMemberProcessWebSaveCurrMemberProcess = post(
  '/template/web/memberProcessWeb/saveCurrMemberProcess',
);
