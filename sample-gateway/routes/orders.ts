import {memberGet, type Route} from '../route';
import {buyerRecord, orderOf} from '../state/orders';
import {documentOf} from '../state/purchaseOrders';

export const ordersRoutes: Route[] = [
  // Two kinds of pages read it: the buyer's own, and those of the workbench.
  memberGet('/order/mobile/buyer/detail', {orderId: 'id', orderNo: 'text?'}, ({orderId}, call) => {
    const order = orderOf(orderId, call);
    return {...documentOf(order), ...buyerRecord(order)};
  }),
];
