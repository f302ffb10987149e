/** What a buyer does with his own orders, beside paying them. An order that has moved on meanwhile refuses. */

import {type HeldOrder, STAGES, type Stage} from '../data/orderStages';
import {type MemberCall, Refusal} from '../route';
import {buyerRecord, moveOn, orderOf, removeOrder, timeText} from './orders';
import {takeStep} from './purchaseOrders';

function orderWith(flag: 'showCancel' | 'showDelete' | 'showRefund', id: number, call: MemberCall) {
  const order = orderOf(id, call);
  if (!buyerRecord(order)[flag])
    throw new Refusal(`订单状态为“${STAGES[order.stage].outer[1]}”，不能进行此操作`);
  return order;
}

/** Orders of the workbench keep a record of each step. */
function step(
  order: HeldOrder,
  from: Stage,
  to: Stage,
  operation: string,
  call: MemberCall,
  opinion?: string,
) {
  if (order.stage !== from)
    throw new Refusal(`订单状态已变为“${STAGES[order.stage].outer[1]}”，请刷新后重试`);
  if (order.records) takeStep(order.orderId, {from: [from], to, operation, opinion}, call);
  else moveOn(order, to);
  if (to === 'pay' && order.payments[0]) order.payments[0].showPay = true;
}

export const cancelOrder = (id: number, call: MemberCall) =>
  moveOn(orderWith('showCancel', id, call), 'cancelled');

export function deleteOrder(id: number, call: MemberCall) {
  orderWith('showDelete', id, call);
  removeOrder(id, call);
}

export function refundOrder(id: number, call: MemberCall) {
  const order = orderWith('showRefund', id, call);
  order.showRefund = false;
  moveOn(order, 'cancelled');
}

export const submitOrder = (id: number, call: MemberCall) =>
  step(orderOf(id, call), 'submit', 'pay', '提交订单', call);

/** The first and the second audit. */
export const auditOrder = (
  level: 1 | 2,
  {orderId, agree, reason}: {orderId: number; agree: number; reason?: string},
  call: MemberCall,
) => {
  const [from, passed, refused] = (
    level === 1 ? ['auditOne', 'auditTwo', 'refusedOne'] : ['auditTwo', 'submit', 'refusedTwo']
  ) as Stage[];
  step(
    orderOf(orderId, call),
    from,
    agree ? passed : refused,
    agree ? '审核通过' : '审核不通过',
    call,
    reason,
  );
};

/** One parcel has come. With the last one the order is complete. */
export function receiveParcel(
  id: number,
  batchNo: number,
  receiveBill: string | undefined,
  call: MemberCall,
) {
  const order = orderOf(id, call);
  const parcel = order.deliveries.find(delivery => delivery.batchNo === batchNo);
  if (order.stage !== 'receive' || !parcel) throw new Refusal('订单当前没有待收货的商品');
  if (!parcel.showReceive) throw new Refusal('该批次已确认收货，请勿重复操作');
  const products = parcel.products as {delivered: number; received: number}[];
  for (const product of products) product.received = product.delivered;
  Object.assign(parcel, {
    showReceive: false,
    innerStatusName: '已确认收货',
    receiptTime: timeText(),
    receiveBill,
  });
  if (order.deliveries.some(({showReceive}) => showReceive)) return;
  step(order, 'receive', order.records ? 'archive' : 'done', '确认收货', call);
}

export function changeDeliveryTime(id: number, deliverPeriod: string, call: MemberCall) {
  const order = orderOf(id, call);
  if (order.deliveries.length || order.stage === 'cancelled')
    throw new Refusal('订单已发货，不能修改配送时间');
  order.deliverDate = deliverPeriod;
}
