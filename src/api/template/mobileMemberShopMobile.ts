/*
 * Declares the mobile shop endpoints: shop lists, one shop's main page, single-shop lookups and
 * collecting. Results come either as a Page, where the query carries Paging, or as a plain array,
 * so callers must handle the two shapes differently.
 */
import {get, post} from '../endpoint';
import type {CityFilter} from '../types/area';
import type {Digits, Page, Paging} from '../types/common';
import type {
  ChosenGoodsQuery,
  ShopHome,
  ShopRecord,
  ShopWithChosenGoods,
  ShopWithProducts,
} from '../types/mall';

export const getTemplateMobileMemberShopMobilePopularStore = get<CityFilter, ShopWithProducts[]>(
  '/template/mobile/memberShopMobile/popularStore',
);
/**
 * Requires both siteId and storeId, while shopId may be left out.
 */
export const getTemplateMobileMemberShopMobileMemberShopMain = get<
  {siteId: Digits; shopId?: Digits; storeId: Digits},
  ShopHome
>('/template/mobile/memberShopMobile/memberShopMain');
/** Order types: 0 none, 1 credit from low to high, 2 credit from high to low. */
export const getTemplateMobileMemberShopMobileMemberShopList = get<
  Paging & CityFilter & {memberName?: string; orderType?: Digits; categoryId?: Digits},
  Page<ShopWithProducts>
>('/template/mobile/memberShopMobile/memberShopList');
/**
 * Paging is Partial here, so the page fields may be omitted. The answer is an array even when they
 * are given, so its type carries no page wrapper to read a total from.
 */
export const postTemplateMobileMemberShopMobileMemberShopInGoodsList = post<
  ChosenGoodsQuery & Partial<Paging>,
  ShopWithChosenGoods[]
>('/template/mobile/memberShopMobile/memberShopInGoodsList');
/**
 * The boolean status travels with the id, so both states go through this one path.
 */
export const postTemplateMobileMemberShopMobileCollect = post<{id: number; status: boolean}>(
  '/template/mobile/memberShopMobile/collect',
);
export const getTemplateMobileMemberShopMobileCollectList = get<Paging, Page<ShopRecord>>(
  '/template/mobile/memberShopMobile/collectList',
);
/**
 * Looks a shop up by member and role together; both are required, and memberId alone doesn't
 * satisfy the type.
 */
export const getTemplateMobileMemberShopMobileFindByMemberIdAndRoleId = get<
  {memberId: Digits; roleId: Digits; shopId?: Digits},
  ShopRecord
>('/template/mobile/memberShopMobile/findByMemberIdAndRoleId');
/** The id is a shop's; in channel malls it is the member's. */
export const getTemplateMobileMemberShopMobileFindById = get<{id: Digits}, ShopRecord>(
  '/template/mobile/memberShopMobile/findById',
);
export const getTemplateMobileMemberShopMobilePopularStoreMsg = get(
  '/template/mobile/memberShopMobile/popularStoreMsg',
);
export const getTemplateMobileMemberShopMobileNewAddStore = get(
  '/template/mobile/memberShopMobile/newAddStore',
);
