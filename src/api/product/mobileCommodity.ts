import {get} from '../endpoint';

export const getProductMobileCommodityGetPriceRecord = get('/product/mobile/commodity/getPriceRecord');
export const getProductMobileCommodityGetOftenBuyCommodityList = get(
  '/product/mobile/commodity/getOftenBuyCommodityList',
);
export const getProductMobileCommodityGoodsUsing = get('/product/mobile/commodity/goodsUsing');
