import {post} from '../endpoint';

export const postProductFeignGoodsGetCategoryIdByCommoditySkuIdList = post(
  '/product/feign/goods/getCategoryIdByCommoditySkuIdList',
);
