import {get, post} from '../endpoint';

export const getTemplateAdornWebEnterpriseCategoryAdorn = get('/template/adorn/webEnterprise/categoryAdorn');
export const getTemplateAdornWebEnterpriseFindAdvertsByType = get(
  '/template/adorn/webEnterprise/findAdvertsByType',
);
export const getTemplateAdornWebEnterpriseFindBrandList = get('/template/adorn/webEnterprise/findBrandList');
export const getTemplateAdornWebEnterpriseFindCategoryList = get(
  '/template/adorn/webEnterprise/findCategoryList',
);
export const getTemplateAdornWebEnterpriseFindColumn = get('/template/adorn/webEnterprise/findColumn');
export const getTemplateAdornWebEnterpriseFindGoodsList = get('/template/adorn/webEnterprise/findGoodsList');
export const getTemplateAdornWebEnterpriseFindShopList = get('/template/adorn/webEnterprise/findShopList');
export const postTemplateAdornWebEnterpriseSaveAdvert = post('/template/adorn/webEnterprise/saveAdvert');
export const postTemplateAdornWebEnterpriseSaveBrand = post('/template/adorn/webEnterprise/saveBrand');
export const postTemplateAdornWebEnterpriseSaveCategory = post('/template/adorn/webEnterprise/saveCategory');
export const postTemplateAdornWebEnterpriseSaveColumn = post('/template/adorn/webEnterprise/saveColumn');
export const postTemplateAdornWebEnterpriseSaveGoods = post('/template/adorn/webEnterprise/saveGoods');
export const postTemplateAdornWebEnterpriseSaveShop = post('/template/adorn/webEnterprise/saveShop');
