import {post} from '../endpoint';

export const postMarketingActivityFeignGoodsCartActivity = post(
  '/marketing/activity/feign/goods/cart/activity',
);
export const postMarketingActivityFeignGoodsGetPreferentialPrice = post(
  '/marketing/activity/feign/goods/getPreferentialPrice',
);
export const postMarketingActivityFeignGoodsProductTag = post('/marketing/activity/feign/goods/product/tag');
export const postMarketingFeignActivityGoodsPriceCalculate = post(
  '/marketing/feign/activity/goods/price/calculate',
);
export const postMarketingFeignActivityGoodsSalesUpdate = post(
  '/marketing/feign/activity/goods/sales/update',
);
export const postMarketingFeignAddGroupPurchase = post('/marketing/feign/add/group/purchase');
export const postMarketingFeignIsRepeatJoinGroupPurchase = post(
  '/marketing/feign/is/repeat/join/group/purchase',
);
