/*
 * Declares the web endpoints for member logistics pages: lists, a main page, lookup by several
 * ids, collecting and saving. All are left without type arguments, so callers have to know the
 * fields themselves.
 */
import {get, post} from '../endpoint';

export const getTemplateWebMemberLogisticsWebCollectList = get(
  '/template/web/memberLogisticsWeb/collectList',
);
export const getTemplateWebMemberLogisticsWebFindByIdIn = get('/template/web/memberLogisticsWeb/findByIdIn');
/**
 * Forms a pair with the saveCurrMemberLogistics post below; a change to the record's fields
 * concerns both.
 */
export const getTemplateWebMemberLogisticsWebFindCurrMemberLogistics = get(
  '/template/web/memberLogisticsWeb/findCurrMemberLogistics',
);
export const getTemplateWebMemberLogisticsWebMemberLogisticsList = get(
  '/template/web/memberLogisticsWeb/memberLogisticsList',
);
export const getTemplateWebMemberLogisticsWebMemberLogisticsMain = get(
  '/template/web/memberLogisticsWeb/memberLogisticsMain',
);
export const postTemplateWebMemberLogisticsWebCollect = post('/template/web/memberLogisticsWeb/collect');
export const postTemplateWebMemberLogisticsWebSaveCurrMemberLogistics = post(
  '/template/web/memberLogisticsWeb/saveCurrMemberLogistics',
);
