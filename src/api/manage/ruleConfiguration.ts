import {get, post} from '../endpoint';

export const getManageRuleConfigurationList = get('/manage/rule/configuration/list');
export const postManageRuleConfigurationUpdate = post('/manage/rule/configuration/update');
