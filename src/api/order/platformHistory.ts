/*
 * Exports two paged history gets, one inner and one outer.
 */
import {get} from '../endpoint';

export const getOrderPlatformHistoryInnerPage = get('/order/platform/history/inner/page');
export const getOrderPlatformHistoryOuterPage = get('/order/platform/history/outer/page');
