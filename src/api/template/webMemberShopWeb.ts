/*
 * Declares the web endpoints for member shops: lists, lookups by one or several ids, the main
 * page, collecting and saving the current member's shop. The chosen-goods post alone is typed,
 * with types shared through types/mall.
 */
import {get, post} from '../endpoint';
import type {ChosenGoodsQuery, ShopWithChosenGoods} from '../types/mall';

/**
 * Uses the same query and answer element types as the mobile memberShopInGoodsList, but without
 * the optional paging fields.
 */
export const postTemplateWebMemberShopWebMemberShopInGoodsListAdorn = post<
  ChosenGoodsQuery,
  ShopWithChosenGoods[]
>('/template/web/memberShopWeb/memberShopInGoodsListAdorn');
export const getTemplateWebMemberShopWebMemberShopMain = get('/template/web/memberShopWeb/memberShopMain');
export const getTemplateWebMemberShopWebMemberShopList = get('/template/web/memberShopWeb/memberShopList');
/**
 * A separate path from memberShopList, so a change to one constant leaves the other list as it is.
 */
export const getTemplateWebMemberShopWebMemberShopListAdorn = get(
  '/template/web/memberShopWeb/memberShopListAdorn',
);
export const getTemplateWebMemberShopWebCollectList = get('/template/web/memberShopWeb/collectList');
export const getTemplateWebMemberShopWebNewAddMemberShop = get(
  '/template/web/memberShopWeb/newAddMemberShop',
);
/**
 * Counterpart of pageByIdIn: the two names differ by one word but select opposite sets, so check
 * which one a caller imports.
 */
export const getTemplateWebMemberShopWebPageByIdNotIn = get('/template/web/memberShopWeb/pageByIdNotIn');
export const getTemplateWebMemberShopWebPageByIdIn = get('/template/web/memberShopWeb/pageByIdIn');
export const getTemplateWebMemberShopWebFindById = get('/template/web/memberShopWeb/findById');
export const getTemplateWebMemberShopWebPageProductByIdIn = get(
  '/template/web/memberShopWeb/pageProductByIdIn',
);
/**
 * Distinct from findById, which has no In suffix, and from the paged pageByIdIn.
 */
export const getTemplateWebMemberShopWebFindByIdIn = get('/template/web/memberShopWeb/findByIdIn');
export const getTemplateWebMemberShopWebFindMainCategoryByIdIn = get(
  '/template/web/memberShopWeb/findMainCategoryByIdIn',
);
export const getTemplateWebMemberShopWebFindCurrMemberShop = get(
  '/template/web/memberShopWeb/findCurrMemberShop',
);
export const postTemplateWebMemberShopWebSaveCurrMemberShop = post(
  '/template/web/memberShopWeb/saveCurrMemberShop',
);
export const postTemplateWebMemberShopWebCollect = post('/template/web/memberShopWeb/collect');
