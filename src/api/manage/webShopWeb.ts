import {get, post} from '../endpoint';

export const getManageWebShopWebSelfShopList = get('/manage/web/shopWeb/selfShopList');
export const getManageWebShopWebFindAppSelfShopByCurrMember = get(
  '/manage/web/shopWeb/findAppSelfShopByCurrMember',
);
export const getManageWebShopWebFindAppletsSelfShopByCurrMember = get(
  '/manage/web/shopWeb/findAppletsSelfShopByCurrMember',
);
export const getManageWebShopWebFindWebEnterpriseSelfShop = get(
  '/manage/web/shopWeb/findWebEnterpriseSelfShop',
);
export const postManageWebShopWebAll = post('/manage/web/shopWeb/all');
export const postManageWebShopWebByShopIds = post('/manage/web/shopWeb/byShopIds');
export const postManageWebShopWebAllShop = post('/manage/web/shopWeb/allShop');
