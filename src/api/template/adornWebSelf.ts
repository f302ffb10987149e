/*
 * Declares the endpoints under /template/adorn/webSelf as constants that get and post build once,
 * when the module is first loaded. Adverts, categories, columns and goods each have both a read
 * and a save path, while brands have just a read. No type arguments are given, so the compiler
 * checks no endpoint-specific shape for the query, body or answer.
 */
import {get, post} from '../endpoint';

export const getTemplateAdornWebSelfFindAdvertsByType = get('/template/adorn/webSelf/findAdvertsByType');
export const getTemplateAdornWebSelfFindAllFirstCategory = get(
  '/template/adorn/webSelf/findAllFirstCategory',
);
export const getTemplateAdornWebSelfFindBrandList = get('/template/adorn/webSelf/findBrandList');
export const getTemplateAdornWebSelfFindCategoryList = get('/template/adorn/webSelf/findCategoryList');
export const getTemplateAdornWebSelfFindColumn = get('/template/adorn/webSelf/findColumn');
export const getTemplateAdornWebSelfFindGoodsList = get('/template/adorn/webSelf/findGoodsList');
export const getTemplateAdornWebSelfMemberCategoryAdorn = get('/template/adorn/webSelf/memberCategoryAdorn');
export const postTemplateAdornWebSelfSaveAdvert = post('/template/adorn/webSelf/saveAdvert');
export const postTemplateAdornWebSelfSaveCategory = post('/template/adorn/webSelf/saveCategory');
export const postTemplateAdornWebSelfSaveColumn = post('/template/adorn/webSelf/saveColumn');
export const postTemplateAdornWebSelfSaveGoods = post('/template/adorn/webSelf/saveGoods');
