/*
 * Defines the endpoints a buyer uses on mobile to list, approve, pay for, receive, cancel and
 * refund orders. The first type argument describes what the caller sends and the second what comes
 * back; with a single argument the response keeps the helper's default type. Order ids are typed
 * Digits in the gets and number in the posts, so an id taken from one call may need converting for
 * the next.
 */
import {get, type NoArgument, post} from '../endpoint';
import type {Digits, Flag, Page} from '../types/common';
import type {BuyerOrder, BuyerOrderQuery, PayWay, PurchaseOrder, StatusOption} from '../types/order';

/**
 * The validate pages and the general buyer page share this query and result type, so one list
 * component can serve them all by switching endpoint.
 */
export const getOrderMobileBuyerValidateDeliveryPage = get<BuyerOrderQuery, Page<BuyerOrder>>(
  '/order/mobile/buyer/validate/delivery/page',
);
export const getOrderMobileBuyerValidateGradeOnePage = get<BuyerOrderQuery, Page<BuyerOrder>>(
  '/order/mobile/buyer/validate/grade/one/page',
);
/**
 * The verdict is a Flag rather than a boolean, and reason is required by the type even when
 * agreeing. Grade two takes the same body at its own path.
 */
export const postOrderMobileBuyerValidateGradeOne = post<{orderId: number; agree: Flag; reason: string}>(
  '/order/mobile/buyer/validate/grade/one',
);
export const getOrderMobileBuyerValidateGradeTwoPage = get<BuyerOrderQuery, Page<BuyerOrder>>(
  '/order/mobile/buyer/validate/grade/two/page',
);
export const postOrderMobileBuyerValidateGradeTwo = post<{orderId: number; agree: Flag; reason: string}>(
  '/order/mobile/buyer/validate/grade/two',
);
export const getOrderMobileBuyerValidateSubmitPage = get<BuyerOrderQuery, Page<BuyerOrder>>(
  '/order/mobile/buyer/validate/submit/page',
);
export const postOrderMobileBuyerValidateSubmit = post<{orderId: number}>(
  '/order/mobile/buyer/validate/submit',
);
export const getOrderMobileBuyerValidatePayPage = get<BuyerOrderQuery, Page<BuyerOrder>>(
  '/order/mobile/buyer/validate/pay/page',
);
/**
 * Answers with an array, so callers should handle no pay way as well as several.
 */
export const getOrderMobileBuyerValidatePayType = get<{orderId: Digits}, PayWay[]>(
  '/order/mobile/buyer/validate/pay/type',
);
/** The bill is the address of a picture of the signed slip. */
export const postOrderMobileBuyerValidateReceiveConfirm = post<{
  orderId: number;
  batchNo: number;
  /**
   * Optional, so a receipt can be confirmed without a picture, while order and batch are both
   * required.
   */
  receiveBill?: string;
}>('/order/mobile/buyer/validate/receive/confirm');
export const getOrderMobileBuyerValidateReceivePage = get<BuyerOrderQuery, Page<BuyerOrder>>(
  '/order/mobile/buyer/validate/receive/page',
);
export const getOrderMobileBuyerPage = get<BuyerOrderQuery, Page<BuyerOrder>>('/order/mobile/buyer/page');
export const postOrderMobileBuyerPageDelete = post<{orderId: number}>('/order/mobile/buyer/page/delete');
/**
 * Type arguments are positional, so NoArgument has to fill the request slot before the response
 * can be typed.
 */
export const getOrderMobileBuyerPageItems = get<
  NoArgument,
  {outerStatus: StatusOption[]; innerStatus: StatusOption[]}
>('/order/mobile/buyer/page/items');
export const postOrderMobileBuyerCancel = post<{orderId: number; reason: string}>(
  '/order/mobile/buyer/cancel',
);
export const postOrderMobileBuyerRefund = post<{orderId: number}>('/order/mobile/buyer/refund');
/**
 * All three fields are required, the reason included.
 */
export const postOrderMobileBuyerUpdateDeliveryTime = post<{
  orderId: number;
  deliverPeriod: string;
  reason: string;
}>('/order/mobile/buyer/update/delivery/time');
/** One order, as the buyer's pages and as the workbench's documents read it. */
export const getOrderMobileBuyerDetail = get<{orderId: Digits; orderNo?: string}, BuyerOrder & PurchaseOrder>(
  '/order/mobile/buyer/detail',
);
export const getOrderMobileBuyerValidatePayResult = get('/order/mobile/buyer/validate/pay/result');
export const postOrderMobileBuyerValidatePay = post('/order/mobile/buyer/validate/pay');
