import {get, post} from '../endpoint';

export const getTemplateAdornWebPlatformFind = get('/template/adorn/webPlatform/find');
export const getTemplateAdornWebPlatformFindBrandList = get('/template/adorn/webPlatform/findBrandList');
export const getTemplateAdornWebPlatformFindGoodsList = get('/template/adorn/webPlatform/findGoodsList');
export const getTemplateAdornWebPlatformFindLogisticsList = get(
  '/template/adorn/webPlatform/findLogisticsList',
);
export const getTemplateAdornWebPlatformFindProcessList = get('/template/adorn/webPlatform/findProcessList');
export const getTemplateAdornWebPlatformFindStoreList = get('/template/adorn/webPlatform/findStoreList');
export const postTemplateAdornWebPlatformSave = post('/template/adorn/webPlatform/save');
