/*
 * Binds the mobile coupon calls to their paths: what a member holds, what a shop or an order
 * offers, and receiving coupons. Ids sent through `get` are typed Digits, while those in `post`
 * bodies are numbers.
 */
import {get, post} from '../endpoint';
import type {CityFilter} from '../types/area';
import type {Digits, Page, Paging} from '../types/common';
import type {
  ActivityCommodity,
  MemberCoupon,
  OfferedCoupon,
  OrderCoupon,
  ReceivedCoupon,
} from '../types/marketing';

/**
 * `status` is required, but the index signature lets further filters of unknown type through, so a
 * misspelt filter name still compiles.
 */
export const getMarketingMobileCouponDetailPage = get<
  Paging & {status: Digits; shopId?: Digits; [filter: string]: unknown},
  Page<MemberCoupon>
>('/marketing/mobile/coupon/detail/page');
export const getMarketingMobileCouponDetailCount = get<
  {shopId?: Digits; memberId: Digits; roleId: Digits},
  {receiveCount: number}
>('/marketing/mobile/coupon/detail/count');
export const postMarketingMobileCouponListByOrder = post<
  {
    /**
     * May be left out, as in the other calls here that take a shop.
     */
    shopId?: number;
    /**
     * SKU ids are grouped by the pair of `memberId` and `roleId`, not sent as one flat list.
     */
    goodsList: {memberId: number; roleId: number; skuIdList: number[]}[];
    /**
     * A string, unlike the numeric ids around it, so a number must be turned into text first.
     */
    orderAmount: string;
  },
  OrderCoupon[]
>('/marketing/mobile/coupon/list/by/order');
export const postMarketingMobileCouponGoodsList = post<
  CityFilter & {shopId?: number; couponId: number; belongType: number; productName?: string},
  ActivityCommodity[]
>('/marketing/mobile/coupon/goods/list');
/**
 * Takes many coupons in one call and replies with an array, where the receive call below takes one
 * coupon and gives a single `canReceive`.
 */
export const postMarketingMobileCouponAutoReceive = post<
  {shopId?: number; couponList: {belongType: number; couponId: number}[]},
  ReceivedCoupon[]
>('/marketing/mobile/coupon/auto/receive');
/** Afterwards `canReceive` is 1 when no more of the coupon can be had, 3 when the user has it. */
export const postMarketingMobileCouponReceive = post<
  {shopId?: number; belongType: number; couponId: number},
  {canReceive: number}
>('/marketing/mobile/coupon/receive');
export const getMarketingMobileCouponListByShop = get<
  {shopId?: Digits; memberId: Digits; roleId: Digits},
  OfferedCoupon[]
>('/marketing/mobile/coupon/list/by/shop');
