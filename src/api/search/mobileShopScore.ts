import {get, type NoArgument, post} from '../endpoint';
import type {Category, Commodity, CommoditySearch} from '../types/commodity';
import type {Digits, Page} from '../types/common';

export const postSearchMobileShopScoreGetCommodityList = post<
  CommoditySearch & {storeId?: Digits},
  Page<Commodity>
>('/search/mobile/shop/score/getCommodityList');
export const getSearchMobileShopScoreGetCategoryTree = get<NoArgument, Category[]>(
  '/search/mobile/shop/score/getCategoryTree',
);
