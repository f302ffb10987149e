import {get, post} from '../endpoint';

export const getTemplateAdornAppEnterpriseFind = get('/template/adorn/appEnterprise/find');
export const postTemplateAdornAppEnterpriseSave = post('/template/adorn/appEnterprise/save');
