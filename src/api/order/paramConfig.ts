/*
 * Defines a get and update pair each for the express fee and score settings; reads use get,
 * updates post.
 */
import {get, post} from '../endpoint';

export const getOrderParamConfigExpressFeeGet = get('/order/param/config/express/fee/get');
export const getOrderParamConfigScoreGet = get('/order/param/config/score/get');
export const postOrderParamConfigExpressFeeUpdate = post('/order/param/config/express/fee/update');
export const postOrderParamConfigScoreUpdate = post('/order/param/config/score/update');
