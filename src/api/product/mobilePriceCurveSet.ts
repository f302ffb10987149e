import {get} from '../endpoint';

export const getProductMobilePriceCurveSetGetIsShowPriceCurve = get(
  '/product/mobile/priceCurveSet/getIsShowPriceCurve',
);
