/*
 * Binds the commodity search with its brand and first category lookups; the search and the brand
 * list declare their types.
 */
import {get, post} from '../endpoint';
import type {Brand, Commodity, CommoditySearch} from '../types/commodity';
import type {Digits, Page, Paging} from '../types/common';

/**
 * idInList may be an array of numbers or a string, and shopId may be left out.
 */
export const getSearchCommodityTemplateGetBrandList = get<
  Paging & {idInList: number[] | string; shopId?: Digits},
  Page<Brand>
>('/search/commodity/template/getBrandList');
export const postSearchCommodityTemplateSearchCommodityList = post<CommoditySearch, Page<Commodity>>(
  '/search/commodity/template/searchCommodityList',
);
export const getSearchCommodityTemplateGetFirstCategoryListByMemberId = get(
  '/search/commodity/template/getFirstCategoryListByMemberId',
);
