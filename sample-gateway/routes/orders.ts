import {type HeldOrder, STAGES, type Stage} from '../data/orderStages';
import {paymentOf} from '../data/orderTerms';
import {skuById} from '../data/skus';
import {type Call, memberGet, memberPost, page, type Route} from '../route';
import {isCommented} from '../state/comments';
import {groupRecord} from '../state/groups';
import {
  auditOrder,
  cancelOrder,
  changeDeliveryTime,
  deleteOrder,
  receiveParcel,
  refundOrder,
  submitOrder,
} from '../state/orderSteps';
import {buyerRecord, orderOf, ordersOf, sendOrders} from '../state/orders';
import {documentOf} from '../state/purchaseOrders';

const BUYER = '/order/mobile/buyer';

const QUERY = {
  current: 'id',
  pageSize: 'id',
  keyword: 'text?',
  outerStatus: 'text?',
  innerStatus: 'text?',
  startDate: 'text?',
  endDate: 'text?',
} as const;

type Query = {
  keyword?: string;
  outerStatus?: string;
  innerStatus?: string;
  startDate?: string;
  endDate?: string;
};

function matches({stage, createTime, ...order}: HeldOrder, query: Query) {
  const {keyword = '', outerStatus, innerStatus, startDate, endDate} = query;
  const {outer, inner} = STAGES[stage];
  const [day] = createTime.split(' ');
  const texts = [order.orderNo, order.vendorMemberName, ...order.products.map(({name}) => name)];
  return (
    texts.some(text => text.includes(keyword)) &&
    (!outerStatus || outer[0] === Number(outerStatus)) &&
    (!innerStatus || inner[0] === Number(innerStatus)) &&
    (!startDate || day >= startDate) &&
    (!endDate || day <= endDate)
  );
}

/** An order as the buyer's pages read it. What has been said of its goods needs no second comment. */
function recordOf(order: HeldOrder, call: Call) {
  const {showComment, ...record} = buyerRecord(order);
  return {...record, showComment: showComment && !isCommented(order, call)};
}

/** A list of the buyer's orders: all of them, or those of some stages. */
const list = (path: string, stages?: Stage[]) =>
  memberGet(`${BUYER}${path}/page`, QUERY, (query, call) => {
    sendOrders(call);
    const rows = ordersOf(call).filter(
      order => (!stages || stages.includes(order.stage)) && matches(order, query),
    );
    const {data, totalCount} = page(rows, query);
    return {data: data.map(order => recordOf(order, call)), totalCount};
  });

/** Every state once, as the filter offers them. */
const statesOf = (side: 'outer' | 'inner') =>
  [...new Map(Object.values(STAGES).map(states => states[side] as [number, string]))]
    .map(([id, text]) => ({id, text}))
    .sort((one, other) => one.id - other.id);

export const ordersRoutes: Route[] = [
  // Two kinds of pages read it: the buyer's own, and those of the workbench.
  memberGet(`${BUYER}/detail`, {orderId: 'id', orderNo: 'text?'}, ({orderId}, call) => {
    sendOrders(call);
    const order = orderOf(orderId, call);
    return {...documentOf(order), ...recordOf(order, call)};
  }),

  list(''),
  list('/validate/grade/one', ['auditOne']),
  list('/validate/grade/two', ['auditTwo']),
  list('/validate/submit', ['submit']),
  list('/validate/pay', ['pay', 'payRest']),
  list('/validate/delivery', ['deliver']),
  list('/validate/receive', ['receive']),
  memberGet(`${BUYER}/page/items`, {}, () => ({
    outerStatus: statesOf('outer'),
    innerStatus: statesOf('inner'),
  })),
  memberPost('/marketing/mobile/activity/order/order/list/group/purchase', {ids: 'ids'}, ({ids}, call) =>
    ids.flatMap(orderId => {
      const group = groupRecord(orderOf(orderId, call).groupId ?? 0, call);
      return group ? {orderId, endTime: group.endTime, num: group.num} : [];
    }),
  ),

  memberPost(`${BUYER}/cancel`, {orderId: 'id', reason: 'text'}, ({orderId}, call) =>
    cancelOrder(orderId, call),
  ),
  memberPost(`${BUYER}/page/delete`, {orderId: 'id'}, ({orderId}, call) => deleteOrder(orderId, call)),
  memberPost(`${BUYER}/refund`, {orderId: 'id'}, ({orderId}, call) => refundOrder(orderId, call)),
  memberPost(`${BUYER}/validate/submit`, {orderId: 'id'}, ({orderId}, call) => submitOrder(orderId, call)),
  memberPost(
    `${BUYER}/validate/grade/one`,
    {orderId: 'id', agree: 'number', reason: 'text?'},
    (audit, call) => auditOrder(1, audit, call),
  ),
  memberPost(
    `${BUYER}/validate/grade/two`,
    {orderId: 'id', agree: 'number', reason: 'text?'},
    (audit, call) => auditOrder(2, audit, call),
  ),
  memberPost(
    `${BUYER}/validate/receive/confirm`,
    {orderId: 'id', batchNo: 'number', receiveBill: 'text?'},
    ({orderId, batchNo, receiveBill}, call) => receiveParcel(orderId, batchNo, receiveBill, call),
  ),
  memberPost(
    `${BUYER}/update/delivery/time`,
    {orderId: 'id', deliverPeriod: 'text'},
    ({orderId, deliverPeriod}, call) => changeDeliveryTime(orderId, deliverPeriod, call),
  ),

  memberGet(`${BUYER}/validate/pay/type`, {orderId: 'id'}, ({orderId}, call) => {
    const {products} = orderOf(orderId, call);
    const {payTypes} = paymentOf(products.flatMap(({skuId}) => skuById(skuId) ?? []));
    return payTypes;
  }),
];
