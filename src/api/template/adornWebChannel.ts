import {get, post} from '../endpoint';

export const getTemplateAdornWebChannelFindAdvertsByType = get(
  '/template/adorn/webChannel/findAdvertsByType',
);
export const getTemplateAdornWebChannelFindAllFirstCategory = get(
  '/template/adorn/webChannel/findAllFirstCategory',
);
export const getTemplateAdornWebChannelFindBrandList = get('/template/adorn/webChannel/findBrandList');
export const getTemplateAdornWebChannelFindCategoryList = get('/template/adorn/webChannel/findCategoryList');
export const getTemplateAdornWebChannelFindGoodsList = get('/template/adorn/webChannel/findGoodsList');
export const getTemplateAdornWebChannelMemberCategoryAdorn = get(
  '/template/adorn/webChannel/memberCategoryAdorn',
);
export const postTemplateAdornWebChannelSaveAdvert = post('/template/adorn/webChannel/saveAdvert');
export const postTemplateAdornWebChannelSaveCategory = post('/template/adorn/webChannel/saveCategory');
export const postTemplateAdornWebChannelSaveGoods = post('/template/adorn/webChannel/saveGoods');
