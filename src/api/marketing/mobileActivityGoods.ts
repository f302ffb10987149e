import {get, post} from '../endpoint';

export const postMarketingMobileActivityGoodsRelationTag = post(
  '/marketing/mobile/activity/goods/relation/tag',
);
export const postMarketingMobileActivityGoodsRelationGoodsList = post(
  '/marketing/mobile/activity/goods/relation/goods/list',
);
export const postMarketingMobileActivityGoodsSetmealList = post(
  '/marketing/mobile/activity/goods/setmeal/list',
);
export const postMarketingMobileActivityGoodsSetmealImgList = post(
  '/marketing/mobile/activity/goods/setmeal/img/list',
);
export const postMarketingMobileActivityGoodsDetailTag = post('/marketing/mobile/activity/goods/detail/tag');
export const postMarketingMobileActivityGoodsCheckQuantity = post(
  '/marketing/mobile/activity/goods/check/quantity',
);
export const postMarketingMobileActivityGoodsPriceCalculate = post(
  '/marketing/mobile/activity/goods/price/calculate',
);
export const getMarketingMobileActivityGoodsPage = get('/marketing/mobile/activity/goods/page');
