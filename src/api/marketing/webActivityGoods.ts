/*
 * Binds the web forms of the activity goods calls, path for path and method for method the same as
 * the mobile group. The mobile constants show the types, such as an array body for the price
 * calculation; these take the defaults.
 */
import {get, post} from '../endpoint';

export const getMarketingWebActivityGoodsPage = get('/marketing/web/activity/goods/page');
export const postMarketingWebActivityGoodsCheckQuantity = post(
  '/marketing/web/activity/goods/check/quantity',
);
export const postMarketingWebActivityGoodsDetailTag = post('/marketing/web/activity/goods/detail/tag');
export const postMarketingWebActivityGoodsPriceCalculate = post(
  '/marketing/web/activity/goods/price/calculate',
);
export const postMarketingWebActivityGoodsRelationGoodsList = post(
  '/marketing/web/activity/goods/relation/goods/list',
);
export const postMarketingWebActivityGoodsRelationTag = post('/marketing/web/activity/goods/relation/tag');
/**
 * Only the `img` segment separates this from the setmeal list below.
 */
export const postMarketingWebActivityGoodsSetmealImgList = post(
  '/marketing/web/activity/goods/setmeal/img/list',
);
export const postMarketingWebActivityGoodsSetmealList = post('/marketing/web/activity/goods/setmeal/list');
