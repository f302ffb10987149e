/*
 * Binds the commodity lookups under the mobile path; two of them fix the request and reply types
 * for their callers.
 */
import {get} from '../endpoint';
import type {OftenBoughtGoods, PriceHistory} from '../types/commodity';
import type {Digits, Page, Paging} from '../types/common';

/** Days: 7, 30 or 60. */
export const getProductMobileCommodityGetPriceRecord = get<
  {commoditySkuId: Digits; days: Digits},
  PriceHistory
>('/product/mobile/commodity/getPriceRecord');
/**
 * The request joins Paging with an optional name, and the reply is a Page of OftenBoughtGoods.
 */
export const getProductMobileCommodityGetOftenBuyCommodityList = get<
  Paging & {name?: string},
  Page<OftenBoughtGoods>
>('/product/mobile/commodity/getOftenBuyCommodityList');
export const getProductMobileCommodityGoodsUsing = get('/product/mobile/commodity/goodsUsing');
