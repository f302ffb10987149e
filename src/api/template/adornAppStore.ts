import {get, post} from '../endpoint';

export const getTemplateAdornAppStoreFind = get('/template/adorn/appStore/find');
export const postTemplateAdornAppStoreSave = post('/template/adorn/appStore/save');
