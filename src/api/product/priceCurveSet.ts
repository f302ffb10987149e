/*
 * Binds the price curve settings: the list and the show check go through get, saving through post.
 */
import {get, post} from '../endpoint';

export const getProductPriceCurveSetGetPriceCurveSetList = get('/product/priceCurveSet/getPriceCurveSetList');
export const getProductPriceCurveSetGetIsShowPriceCurve = get('/product/priceCurveSet/getIsShowPriceCurve');
export const postProductPriceCurveSetSavePriceCurveSet = post('/product/priceCurveSet/savePriceCurveSet');
