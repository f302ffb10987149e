/**
 * Every order of every buyer, and how it moves on: through audits, payment, delivery and receipt to its end. Features
 * that show or change orders share them. `ordersOf(call)` gives the caller's orders, newest first, `orderOf(id, call)`
 * one of them; `moveOn(order, stage)` brings it to another of the `STAGES` in `data/orderStages.ts`. `buyerRecord(order)`
 * is the order as the buyer's pages read it, `documentOf(order)` in `purchaseOrders.ts` as the workbench does. A feature
 * that needs more of an order adds the field to `HeldOrder` and to the samples in `data/orders.ts`.
 */
import type {BuyerOrder, BuyerOrderPayment} from '../../src/api/types/order';
import {members} from '../data/members';
import {type HeldOrder, STAGES, type Stage} from '../data/orderStages';
import {parcelOf, sampleOrders} from '../data/orders';
import {type Call, type In, kept, Refusal} from '../route';

/** 林夏 and 陈禾; the others have ordered nothing, and find an empty workbench. */
const BUYERS = [members[0], members[2]];

const state = kept(() => ({nextId: 7061, orders: BUYERS.flatMap(sampleOrders)}));

export const ordersOf = (call: Call): HeldOrder[] =>
  state(call).orders.filter(({buyerId}) => buyerId === call.member?.memberId);

export function orderOf(id: number, call: Call): HeldOrder {
  const order = ordersOf(call).find(({orderId}) => orderId === id);
  if (!order) throw new Refusal('订单不存在');
  return order;
}

/** A group has all its buyers: their orders say so, and invite nobody any more. */
export function completeGroup(groupId: number, call: Call) {
  for (const order of state(call).orders)
    if (order.groupId === groupId) Object.assign(order, {promotionStatus: 4, showInvite: false});
}

export type NewOrder = Omit<HeldOrder, 'orderId' | 'orderNo' | 'createTime'>;

/** Of an order whose group still waits for others: nothing is sent before they have come. */
const GROUP_OPEN = 1;

/** The vendors need so long to send what is paid. */
const PACKING_TIME = 30_000;

export function addOrder(order: NewOrder, call: Call): HeldOrder {
  const orderId = state(call).nextId++;
  const products = order.products.map((product, index) => ({
    ...product,
    orderProductId: orderId * 100 + index + 1,
  }));
  const added: HeldOrder = {...order, products, orderId, orderNo: `CG${orderId}`, createTime: timeText()};
  if (added.stage === 'deliver') added.leavesAt = Date.now() + PACKING_TIME;
  state(call).orders.unshift(added);
  return added;
}

export function removeOrder(id: number, call: Call) {
  const order = orderOf(id, call);
  state(call).orders = state(call).orders.filter(other => other !== order);
}

/** "2026-03-02 10:20:00". */
export function timeText(moment = Date.now()) {
  const offset = new Date(moment).getTimezoneOffset() * 60_000;
  return new Date(moment - offset).toISOString().slice(0, 19).replace('T', ' ');
}

const TIMES: Partial<Record<Stage, 'payTime' | 'deliverTime' | 'receiptTime'>> = {
  deliver: 'payTime',
  receive: 'deliverTime',
  done: 'receiptTime',
};

/** What a vendor has to do something for. */
const VENDORS_TURN: Stage[] = ['payReview', 'deliver'];

export function moveOn(order: HeldOrder, stage: Stage) {
  order.stage = stage;
  const time = TIMES[stage];
  if (time) order[time] = timeText();
  if (stage === 'cancelled') order.giveBack?.();
  if (VENDORS_TURN.includes(stage)) order.leavesAt = Date.now() + PACKING_TIME;
}

/**
 * The vendors confirm the transfers, and send the goods, that have waited long enough. Goods of the workbench leave by
 * its own steps.
 */
export function sendOrders(place: In, now = Date.now()) {
  for (const order of state(place).orders) {
    const {stage, leavesAt = Number.POSITIVE_INFINITY, records, products, orderId, promotionStatus} = order;
    if (leavesAt > now) continue;
    if (stage === 'payReview') confirmTransfer(order);
    if (stage !== 'deliver' || records || promotionStatus === GROUP_OPEN) continue;
    moveOn(order, 'receive');
    order.deliveries = [parcelOf(products, {orderId, batchNo: 1, deliverTime: timeText()})];
  }
}

/** The payment that is due now. */
export const duePayment = ({payments}: HeldOrder): BuyerOrderPayment | undefined =>
  payments.find(({showPay}) => showPay);

/** The due payment is made; the next one becomes due before the goods leave. */
export function settle(order: HeldOrder, by: Partial<BuyerOrderPayment>) {
  const due = duePayment(order);
  if (!due) throw new Refusal('订单无需支付');
  Object.assign(due, by, {showPay: false, innerStatusName: '支付成功', payTime: timeText()});
  order.payChannelName = due.payChannelName;
  const next = order.payments[order.payments.indexOf(due) + 1];
  if (next) next.showPay = true;
  moveOn(order, next ? 'payRest' : 'deliver');
  if (!order.records) return;
  const record = {operation: '支付订单', roleName: '采购员', operationTime: Date.now(), auditOpinion: null};
  order.records = [record, ...order.records];
}

function confirmTransfer(order: HeldOrder) {
  const transfer = order.payments.find(({innerStatusName}) => innerStatusName === '待确认支付结果');
  if (!transfer) return;
  transfer.showPay = true;
  settle(order, {});
}

const POINTS_MODES = [10, 11];

/** The order as the buyer's pages read it. */
export function buyerRecord({
  buyerId,
  stage,
  records,
  leavesAt,
  wantedAt,
  giveBack,
  ...order
}: HeldOrder): BuyerOrder {
  const {outer, inner, shows} = STAGES[stage];
  // Points buy no goods of the purchase list.
  const isForPoints = POINTS_MODES.includes(order.orderMode);
  return {
    ...order,
    outerStatus: outer[0],
    outerStatusName: outer[1],
    innerStatus: inner[0],
    quantities: order.products.reduce((sum, {quantity}) => sum + quantity, 0),
    payTimes: order.payments.length,
    payTag: order.payments.find(({showPay}) => showPay)?.tag ?? order.payments.length,
    ...Object.fromEntries(shows.map(name => [name, !(isForPoints && name === 'showBuyAgain')])),
  };
}
