/*
 * Binds the mobile check whether a commodity shows its price curve, with a boolean reply.
 */
import {get} from '../endpoint';
import type {Digits} from '../types/common';

export const getProductMobilePriceCurveSetGetIsShowPriceCurve = get<{commodityId: Digits}, boolean>(
  '/product/mobile/priceCurveSet/getIsShowPriceCurve',
);
