/*
 * Defines the mobile order creation endpoints, from the checks before an order to payment and its
 * result. The vendors list sent to the check has the same type as the one sent to the payment
 * lookup, so one value can serve both. The buyer, group and b2b creates share their request and
 * result types, which leaves the endpoint as the only choice between them.
 */
import {get, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {
  BuyerPayRequest,
  BuyerPayResult,
  DeliveryDateRules,
  OrderCreateRequest,
  OrderCreateResult,
  PaymentFindResult,
  PointsDeductionRow,
  PointsOrderRequest,
  Vendor,
  VendorProducts,
} from '../types/order';

export const getOrderMobileCreateFindDeliveryDate = get<
  {shopId?: Digits; vendorMemberId: Digits; vendorRoleId: Digits},
  DeliveryDateRules
>('/order/mobile/create/find/delivery/date');
export const postOrderMobileCreateCheck = post<{shopId?: number; vendors: VendorProducts[]}>(
  '/order/mobile/create/check',
);
/**
 * Each item is flat: the vendor's own fields sit beside the two amounts, not in a nested object.
 */
export const postOrderMobileCreateLrcList = post<
  {itemList: (Vendor & {memberAmount: number; platformAmount: number})[]},
  PointsDeductionRow[]
>('/order/mobile/create/lrc/list');
export const postOrderMobileCreateBuyer = post<OrderCreateRequest, OrderCreateResult>(
  '/order/mobile/create/buyer',
);
export const postOrderMobileCreatePaymentFind = post<
  {shopId?: number; vendors: VendorProducts[]},
  PaymentFindResult
>('/order/mobile/create/payment/find');
/** For orders with group-buying goods. */
export const postOrderMobileCreateGroup = post<OrderCreateRequest, OrderCreateResult>(
  '/order/mobile/create/group',
);
/**
 * Looked up by tradeNo, not by order id.
 */
export const getOrderMobileCreateBuyerPayResult = get<{tradeNo: string}, {paySuccess: boolean}>(
  '/order/mobile/create/buyer/pay/result',
);
/**
 * Pick narrows the result to four fields, so reading any other field of OrderCreateResult here
 * fails to compile.
 */
export const postOrderMobileCreatePoints = post<
  PointsOrderRequest,
  Pick<OrderCreateResult, 'orderIds' | 'batchNo' | 'payChannel' | 'payType'>
>('/order/mobile/create/points');
export const postOrderMobileCreateBuyerPay = post<BuyerPayRequest, BuyerPayResult>(
  '/order/mobile/create/buyer/pay',
);
/** For orders made from a quotation. */
export const postOrderMobileCreateB2b = post<OrderCreateRequest, OrderCreateResult>(
  '/order/mobile/create/b2b',
);
