import type {Digits} from '@/api/types/common';
import type {BuyerOrderDelivery} from '@/api/types/order';
import {page, type RouteEntry} from '@/services/route';

type OrderDetailParams = {
  /** A QR code gives it as text. */
  orderId: Digits;
  /** The tab of the order list to go back to. */
  categoryIndex?: number;
  /** What the row of the order list allows. */
  showCancel?: boolean;
  showAfterSales?: boolean;
  /** Neither the buttons at the foot nor the one to pay. */
  noBtn?: boolean;
  /** While goods are on their way: the order in place of its deliveries, and no buttons at the foot. */
  noBtnClick?: boolean;
};

export type OrdersParams = {
  /** `Index` is the tab, from 0 to 6: all, first audit, second audit, to submit, to pay, to deliver, to receive. */
  MycommodityList: {Index?: number; keyword?: string} | undefined;
  MycommodityDetails: OrderDetailParams;
  /** The deliveries of one order. */
  MycommodityDetailsLogistics: {dataSource: BuyerOrderDelivery[]};
  PayList: {orderId: Digits};
  /** Why an order is passed (1) or rejected (0) at the first or second audit; `Index` as in `MycommodityList`. */
  Feedback: {orderId: Digits; status: 1 | 2; auditState: 0 | 1; Index?: number};
  AddOrder: undefined;
};

/** No page of the app opens `AddOrder`. */
export const ordersRoutes: RouteEntry<OrdersParams>[] = [
  {code: 'PayList', component: page(() => import('./PayList')), needs: ['orderId']},
  {code: 'MycommodityList', component: page(() => import('./MycommodityList'))},
  {code: 'MycommodityDetails', component: page(() => import('./MycommodityDetails')), needs: ['orderId']},
  {
    code: 'MycommodityDetailsLogistics',
    component: page(() => import('./MycommodityDetailsLogistics')),
    needs: ['dataSource'],
  },
  {code: 'Feedback', component: page(() => import('./Feedback')), needs: ['orderId', 'status', 'auditState']},
  {code: 'AddOrder', component: page(() => import('./AddOrder'))},
];
