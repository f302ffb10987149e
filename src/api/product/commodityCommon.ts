import {get, post} from '../endpoint';

export const getProductCommodityCommonGetCommodityListByGuest = get(
  '/product/commodity/common/getCommodityListByGuest',
);
export const getProductCommodityCommonGetCommodityListBySeller = get(
  '/product/commodity/common/getCommodityListBySeller',
);
export const getProductCommodityCommonGetCommodityListBySellerToRule = get(
  '/product/commodity/common/getCommodityListBySellerToRule',
);
export const getProductCommodityCommonGetCommodityListBySellerToQuality = get(
  '/product/commodity/common/getCommodityListBySellerToQuality',
);
export const getProductCommodityCommonGetCommodityListByBuyer = get(
  '/product/commodity/common/getCommodityListByBuyer',
);
export const postProductCommodityCommonGetCommodityListByPlatform = post(
  '/product/commodity/common/getCommodityListByPlatform',
);
export const postProductCommodityCommonGetCommodityListByStock = post(
  '/product/commodity/common/getCommodityListByStock',
);
export const postProductCommodityCommonCheckAssociatedGoods = post(
  '/product/commodity/common/checkAssociatedGoods',
);
