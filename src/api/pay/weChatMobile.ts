import {get, post} from '../endpoint';

export const getPayWeChatMobileGetAccessToken = get('/pay/weChat/mobile/getAccessToken');
export const getPayWeChatMobileGetJsApiTicket = get('/pay/weChat/mobile/getJsApiTicket');
export const getPayWeChatMobileGetSignature = get('/pay/weChat/mobile/getSignature');
export const postPayWeChatMobileGetUrlLink = post('/pay/weChat/mobile/getUrlLink');
