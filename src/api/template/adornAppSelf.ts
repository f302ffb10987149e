import {get, post} from '../endpoint';

export const getTemplateAdornAppSelfFind = get('/template/adorn/appSelf/find');
export const postTemplateAdornAppSelfSave = post('/template/adorn/appSelf/save');
