import {get, post} from '../endpoint';

export const getSupportSmsGetModuleCode = get('/support/sms/getModuleCode');
export const getSupportSmsGetParamCode = get('/support/sms/getParamCode');
export const getSupportSmsGetSmsConfigList = get('/support/sms/getSmsConfigList');
export const getSupportSmsGetSmsTemplateList = get('/support/sms/getSmsTemplateList');
export const postSupportSmsClearSmsTemplate = post('/support/sms/clearSmsTemplate');
export const postSupportSmsDeleteSmsConfig = post('/support/sms/deleteSmsConfig');
export const postSupportSmsDeleteSmsTemplate = post('/support/sms/deleteSmsTemplate');
export const postSupportSmsSaveOrUpdateSmsConfig = post('/support/sms/saveOrUpdateSmsConfig');
export const postSupportSmsSaveOrUpdateSmsTemplate = post('/support/sms/saveOrUpdateSmsTemplate');
export const postSupportSmsUpdateSmsConfigStatus = post('/support/sms/updateSmsConfigStatus');
