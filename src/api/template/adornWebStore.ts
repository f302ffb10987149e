/*
 * Declares the endpoints under /template/adorn/webStore, again with reads built by get and saves
 * built by post. The paths run parallel to those under webSelf, but there is no column read or
 * save here. A caller therefore can't swap one set for the other wholesale.
 */
import {get, post} from '../endpoint';

export const getTemplateAdornWebStoreFindAdvertsByType = get('/template/adorn/webStore/findAdvertsByType');
export const getTemplateAdornWebStoreFindAllFirstCategory = get(
  '/template/adorn/webStore/findAllFirstCategory',
);
export const getTemplateAdornWebStoreFindBrandList = get('/template/adorn/webStore/findBrandList');
export const getTemplateAdornWebStoreFindCategoryList = get('/template/adorn/webStore/findCategoryList');
export const getTemplateAdornWebStoreFindGoodsList = get('/template/adorn/webStore/findGoodsList');
export const getTemplateAdornWebStoreMemberCategoryAdorn = get(
  '/template/adorn/webStore/memberCategoryAdorn',
);
export const postTemplateAdornWebStoreSaveAdvert = post('/template/adorn/webStore/saveAdvert');
export const postTemplateAdornWebStoreSaveCategory = post('/template/adorn/webStore/saveCategory');
export const postTemplateAdornWebStoreSaveGoods = post('/template/adorn/webStore/saveGoods');
