/*
 * Binds the goods side of mobile marketing activities to its paths, giving the type sent first and
 * the type of the reply second. The constants are made when the module loads and share no state.
 * The last one names no types, so it takes the defaults of `get`.
 */
import {get, post} from '../endpoint';
import type {CityFilter} from '../types/area';
import type {
  ActivityCommodities,
  ActivityCommodity,
  ActivityPrices,
  ActivityPricesQuery,
  ActivityQuery,
  PriceCalculateItem,
  PriceCalculateResult,
  QuantityCheck,
  SetMeal,
} from '../types/marketing';

/**
 * Unlike the goods list below, this type accepts a `productName`, which may be left out.
 */
export const postMarketingMobileActivityGoodsRelationTag = post<
  ActivityQuery & CityFilter & {productName?: string},
  ActivityCommodities
>('/marketing/mobile/activity/goods/relation/tag');
/**
 * The reply adds one `mainGoods` to the ActivityCommodities fields, so code that reads the tag
 * reply can read this one too.
 */
export const postMarketingMobileActivityGoodsRelationGoodsList = post<
  ActivityQuery & CityFilter,
  ActivityCommodities & {mainGoods: ActivityCommodity}
>('/marketing/mobile/activity/goods/relation/goods/list');
export const postMarketingMobileActivityGoodsSetmealList = post<ActivityQuery, SetMeal[]>(
  '/marketing/mobile/activity/goods/setmeal/list',
);
/**
 * Takes and gives the same types as the setmeal list above, so the compiler cannot tell when one
 * is used for the other.
 */
export const postMarketingMobileActivityGoodsSetmealImgList = post<ActivityQuery, SetMeal[]>(
  '/marketing/mobile/activity/goods/setmeal/img/list',
);
/** The reply's `time` is the clock that count-downs go by. */
export const postMarketingMobileActivityGoodsDetailTag = post<ActivityPricesQuery, ActivityPrices>(
  '/marketing/mobile/activity/goods/detail/tag',
);
/** A refusal's message names the most pieces allowed. */
export const postMarketingMobileActivityGoodsCheckQuantity = post<QuantityCheck>(
  '/marketing/mobile/activity/goods/check/quantity',
);
/**
 * The body is a bare array of items, not an object that holds one.
 */
export const postMarketingMobileActivityGoodsPriceCalculate = post<
  PriceCalculateItem[],
  PriceCalculateResult[]
>('/marketing/mobile/activity/goods/price/calculate');
export const getMarketingMobileActivityGoodsPage = get('/marketing/mobile/activity/goods/page');
