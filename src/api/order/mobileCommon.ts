/*
 * Defines typed gets for the mobile lookups shared around orders: product history, balance,
 * after-sale and payments.
 */
import {get, type NoArgument} from '../endpoint';
import type {Digits, Page, Paging} from '../types/common';
import type {AfterSaleOrder, OrderPayment, Transaction} from '../types/order';

/**
 * Paging is merged with the filters into one flat argument; productId is required and shopId may
 * be left out.
 */
export const getOrderMobileCommonProductHistoryPage = get<
  Paging & {shopId?: Digits; productId: Digits},
  Page<Transaction>
>('/order/mobile/common/product/history/page');
/** Tells whether members have a balance. */
export const getOrderMobileCommonBalanceTypeFind = get<NoArgument, {status: boolean}>(
  '/order/mobile/common/balance/type/find',
);
export const getOrderMobileCommonAfterSale = get<
  {afterSalesType: Digits; orderId: Digits; shopId: Digits},
  AfterSaleOrder
>('/order/mobile/common/after/sale');
/**
 * Returns a list, since one order may have several payments.
 */
export const getOrderMobileCommonAfterSalePaymentFind = get<{orderId: Digits}, OrderPayment[]>(
  '/order/mobile/common/after/sale/payment/find',
);
