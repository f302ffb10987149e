/*
 * Declares the web endpoints that list or look up shops, especially self shops. The app and
 * applets lookups for the current member are separate reads.
 */
import {get, post} from '../endpoint';

export const getTemplateWebShopWebFindAppSelfShopByCurrMember = get(
  '/template/web/shopWeb/findAppSelfShopByCurrMember',
);
export const getTemplateWebShopWebFindAppletsSelfShopByCurrMember = get(
  '/template/web/shopWeb/findAppletsSelfShopByCurrMember',
);
export const getTemplateWebShopWebFindSelfShop = get('/template/web/shopWeb/findSelfShop');
export const getTemplateWebShopWebFindWebEnterpriseSelfShop = get(
  '/template/web/shopWeb/findWebEnterpriseSelfShop',
);
export const getTemplateWebShopWebSelfShopList = get('/template/web/shopWeb/selfShopList');
export const postTemplateWebShopWebAll = post('/template/web/shopWeb/all');
/**
 * Not the same endpoint as all, despite the similar name; both are posts, as is the lookup by shop
 * ids.
 */
export const postTemplateWebShopWebAllShop = post('/template/web/shopWeb/allShop');
export const postTemplateWebShopWebByShopIds = post('/template/web/shopWeb/byShopIds');
