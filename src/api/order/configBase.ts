/*
 * Exports two posts under /order/config/base, for rules and for pay channels.
 */
import {post} from '../endpoint';

export const postOrderConfigBaseRule = post('/order/config/base/rule');
export const postOrderConfigBasePayChannel = post('/order/config/base/pay/channel');
