/*
 * Binds `get` to the bare status path of marketing, with default types.
 */
import {get} from '../endpoint';

export const getMarketingStatus = get('/marketing/status');
