/*
 * Binds `post` to two log pages whose paths differ in one segment, inner or outer.
 */
import {post} from '../endpoint';

export const postMarketingOperateLogInnerPage = post('/marketing/operate/log/inner/page');
export const postMarketingOperateLogOuterPage = post('/marketing/operate/log/outer/page');
