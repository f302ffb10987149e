import type {Digits} from '@/api/types/common';
import type {Instalment} from '@/api/types/order';
import {page, type RouteEntry} from '@/services/route';

/** The member whose pay ways are offered. */
export type Supplier = {memberId: number; memberRoleId: number};

/** Pays the instalment that the opener has put into `query` of the payment-info store. */
type WorkbenchPayment = Supplier & {
  orderId: number;
  deliveryType?: number;
  /** The order's pay way; only 4 admits cash on delivery. */
  _payWay?: number;
  /** The order has just been made from a quotation. */
  mode?: boolean;
  /** Called after a payment. */
  refresh?: () => void;
};

type PaymentPlan = Supplier & {
  payInfo: Partial<Instalment>[];
  /** The order's total; without it each instalment counts with its own amount. */
  sumPrice?: number;
  deliveryType?: number;
  /** Only 24 admits cash on delivery. */
  processEnum?: Digits;
  /** Receives the changed plan. */
  setPayInfo?: (plan: Partial<Instalment>[]) => void;
};

/** A link to this page gives nothing, or any text. */
type PaymentResult = {
  orderId?: Digits;
  storeId?: Digits;
  tradeNo?: string;
  /** An order that was paid with points. */
  mode?: 'integral';
  /**
   * Nothing was due, or a payment (no transfer) was accepted. Only `true` says so, and only without a `tradeNo`:
   * with one the gateway is asked.
   */
  isPaid?: boolean;
};

export type PaymentParams = {
  /** Like the next one it pays the order in `orderMessage` of the confirm-order store. */
  PayOrder: undefined;
  /** The store's id goes on to the result page. */
  /** `refresh` learns that a voucher has been sent. */
  OfflineTransfer: {storeId?: number; refresh?: () => void} | undefined;
  WorkbenchPayOrder: WorkbenchPayment;
  PayInfo: PaymentPlan;
  /** These two read and write the plan of the order in preparation. */
  FillPayInfo: Supplier & {productId?: number};
  WorkbenchFillPayInfo: Supplier & {productId: number};
  /** Whoever leaves the page finds the order that it was opened for. */
  PayWebView: {url: string; title: string; orderId?: number};
  SubmitSuccess: PaymentResult | undefined;
};

/** No page of the app opens `FillPayInfo` or `WorkbenchFillPayInfo`. */
export const paymentRoutes: RouteEntry<PaymentParams>[] = [
  {code: 'PayOrder', component: page(() => import('./PayOrder'))},
  {code: 'OfflineTransfer', component: page(() => import('./OfflineTransfer'))},
  {
    code: 'WorkbenchPayOrder',
    component: page(() => import('./WorkbenchPayOrder')),
    needs: ['orderId', 'memberId', 'memberRoleId'],
  },
  {code: 'PayInfo', component: page(() => import('./PayInfo')), needs: ['payInfo']},
  {code: 'FillPayInfo', component: page(() => import('./FillPayInfo')), needs: ['memberId', 'memberRoleId']},
  {
    code: 'WorkbenchFillPayInfo',
    component: page(() => import('./WorkbenchFillPayInfo')),
    needs: ['memberId', 'memberRoleId', 'productId'],
  },
  {code: 'PayWebView', component: page(() => import('./PayWebView')), needs: ['url']},
  {code: 'SubmitSuccess', component: page(() => import('./SubmitSuccess'))},
];
