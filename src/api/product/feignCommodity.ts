import {get, post} from '../endpoint';

export const getProductFeignCommodityGetCommodityBySkuId = get(
  '/product/feign/commodity/getCommodityBySkuId',
);
export const getProductFeignCommodityGetCommodity = get('/product/feign/commodity/getCommodity');
export const getProductFeignCommodityGetCommodityUseUnit = get(
  '/product/feign/commodity/getCommodityUseUnit',
);
export const getProductFeignCommodityGetCommodityUseSendAddress = get(
  '/product/feign/commodity/getCommodityUseSendAddress',
);
export const getProductFeignCommodityGetCommodityUseCompany = get(
  '/product/feign/commodity/getCommodityUseCompany',
);
export const getProductFeignCommodityGetCommodityUseTemplate = get(
  '/product/feign/commodity/getCommodityUseTemplate',
);
export const getProductFeignCommodityGetAllOnShelfCommodity = get(
  '/product/feign/commodity/getAllOnShelfCommodity',
);
export const getProductFeignCommodityGetAllOnShelfChannelCommodity = get(
  '/product/feign/commodity/getAllOnShelfChannelCommodity',
);
export const getProductFeignCommodityGetChannelCommodity = get(
  '/product/feign/commodity/getChannelCommodity',
);
export const getProductFeignCommodityGetSkuListByGoods = get('/product/feign/commodity/getSkuListByGoods');
export const postProductFeignCommodityOffPublishAllCommodity = post(
  '/product/feign/commodity/offPublishAllCommodity',
);
export const postProductFeignCommodityGetCommodityIsPublish = post(
  '/product/feign/commodity/getCommodityIsPublish',
);
export const postProductFeignCommodityGetCommodityListByIsPublish = post(
  '/product/feign/commodity/getCommodityListByIsPublish',
);
export const postProductFeignCommodityGetCommodityInfoListByIsPublish = post(
  '/product/feign/commodity/getCommodityInfoListByIsPublish',
);
export const postProductFeignCommodityGetCommodityPriceBatch = post(
  '/product/feign/commodity/getCommodityPriceBatch',
);
export const postProductFeignCommodityGetCommodityPriceAndMemberPriceBatch = post(
  '/product/feign/commodity/getCommodityPriceAndMemberPriceBatch',
);
export const postProductFeignCommodityUpdateCommoditySold = post(
  '/product/feign/commodity/updateCommoditySold',
);
export const postProductFeignCommodityUpdateCommodityCreditScore = post(
  '/product/feign/commodity/updateCommodityCreditScore',
);
export const postProductFeignCommodityUpdateChannelCommoditySold = post(
  '/product/feign/commodity/updateChannelCommoditySold',
);
export const postProductFeignCommodityGetUpperCommodityByCommoditySkuIdList = post(
  '/product/feign/commodity/getUpperCommodityByCommoditySkuIdList',
);
export const postProductFeignCommodityGetBrandById = post('/product/feign/commodity/getBrandById');
export const postProductFeignCommodityGetCustomerCategoryById = post(
  '/product/feign/commodity/getCustomerCategoryById',
);
export const postProductFeignCommodityGetCommoditySkuStock = post(
  '/product/feign/commodity/getCommoditySkuStock',
);
export const postProductFeignCommodityGetCommodityListByOrder = post(
  '/product/feign/commodity/getCommodityListByOrder',
);
export const postProductFeignCommodityGetCommodityByCommoditySkuIdList = post(
  '/product/feign/commodity/getCommodityByCommoditySkuIdList',
);
export const postProductFeignCommodityGetCategoryIdByCommoditySkuIdList = post(
  '/product/feign/commodity/getCategoryIdByCommoditySkuIdList',
);
export const postProductFeignCommodityGetCommodityAndCategoryByMemberIdAndMemberRoleId = post(
  '/product/feign/commodity/getCommodityAndCategoryByMemberIdAndMemberRoleId',
);
export const postProductFeignCommodityGetCommodityAndCategoryByMemberId = post(
  '/product/feign/commodity/getCommodityAndCategoryByMemberId',
);
export const postProductFeignCommodityGetCommodityFirstCategoryIdList = post(
  '/product/feign/commodity/getCommodityFirstCategoryIdList',
);
export const postProductFeignCommodityGetGoodsCategoryIdList = post(
  '/product/feign/commodity/getGoodsCategoryIdList',
);
export const postProductFeignCommodityGetGoodsFirstCategoryIdList = post(
  '/product/feign/commodity/getGoodsFirstCategoryIdList',
);
