import {get, post} from '../endpoint';

export const getTemplateAdornAppChannelFind = get('/template/adorn/appChannel/find');
export const postTemplateAdornAppChannelSave = post('/template/adorn/appChannel/save');
