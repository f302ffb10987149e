/*
 * Exports the get and update pair for the platform's score setting.
 */
import {get, post} from '../endpoint';

export const getOrderPlatformParamConfigScoreGet = get('/order/platform/param/config/score/get');
export const postOrderPlatformParamConfigScoreUpdate = post('/order/platform/param/config/score/update');
