import type {PurchaseOrderForm} from '../../src/api/types/order';
import type {HeldOrder, Stage} from '../data/orderStages';
import {type Fields, get, type MemberCall, memberGet, memberPost, page, Refusal, type Route} from '../route';
import {generateOrder, updateOrder} from '../state/generatedOrders';
import {duePayment, orderOf, ordersOf, removeOrder, sendOrders} from '../state/orders';
import {receive, rowOf, sendPaidOrders, takeStep, waitingOrders} from '../state/purchaseOrders';
import {pay} from '../state/trades';

const QUERY = {current: 'id', pageSize: 'id', keyword: 'text?'} satisfies Fields;

const isNamed = ({orderNo, vendorMemberName, digest}: HeldOrder, keyword: string) =>
  [orderNo, vendorMemberName, digest].some(text => text?.includes(keyword));

/** A list of the orders that wait in these stages. */
const waiting = (path: string, ...stages: Stage[]) =>
  memberGet(`/order/mobile/${path}`, QUERY, ({keyword = '', ...paging}, call) => {
    sendOrders(call);
    if (stages.includes('stockIn')) sendPaidOrders(call);
    const found = waitingOrders(stages, call).filter(order => isNamed(order, keyword));
    return page(found.map(rowOf), paging);
  });

/** A step that a member takes with an order that waits for it. */
const step = (path: string, operation: string, from: Stage[], to: Stage) =>
  memberPost(`/order/mobile/${path}`, {id: 'id'}, ({id}, call) => takeStep(id, {from, to, operation}, call));

type Audit = {from: Stage; to: Stage; refused: Stage; operation: string; role: string};

const audit = (path: string, {from, to, refused, operation, role}: Audit) =>
  memberPost(
    `/order/mobile/procurement/order/${path}`,
    {id: 'id', state: 'number', cause: 'text?'},
    ({id, state, cause}, call: MemberCall) => {
      if (state !== 1 && !cause) throw new Refusal('请输入审核不通过的理由');
      const outcome = state === 1 ? '通过' : '不通过';
      const next = state === 1 ? to : refused;
      takeStep(id, {from: [from], to: next, operation: operation + outcome, role, opinion: cause}, call);
    },
  );

const FORM = {
  orderThe: 'text',
  quotationNo: 'text',
  fullAddress: 'text',
  deliveryTime: 'number',
  orderProductRequests: 'list',
  paymentInformationResponses: 'list',
} satisfies Fields;

/** The plan that a supplier proposes for a new order; how each payment is made is still open. */
const PLAN = [
  {
    id: 1,
    payCount: 1,
    payNode: '合同签订后支付',
    payRatio: 30,
    payWay: 1,
    channel: 4,
    payWayName: '余额支付',
  },
  {id: 2, payCount: 2, payNode: '发货前支付', payRatio: 70, payWay: 1, channel: 4, payWayName: '余额支付'},
].map(payment => ({...payment, externalState: 1}));

/** Suppliers whose goods are paid when they are ordered. */
const PAID_AT_ONCE = [4005];

const OPEN: Stage[] = ['draft', 'refusedOne', 'refusedTwo', 'submit', 'pay'];

export const purchaseOrdersRoutes: Route[] = [
  waiting('procurement/stay/add/list', 'draft', 'refusedOne', 'refusedTwo'),
  waiting('procurement/reviewed/list/one', 'auditOne'),
  waiting('procurement/reviewed/list/two', 'auditTwo'),
  waiting('procurement/submit/list', 'submit'),
  waiting('electronic/contracts/list', 'sign'),
  waiting('pending/order/list', 'pay', 'payRest', 'payReview'),
  waiting('purchase/receipt/add/list', 'stockIn', 'stockAudit'),
  waiting('receiving/goods/pending/order/list', 'receive', 'receiveByHand'),
  waiting('filed/order/list', 'archive'),

  memberGet(
    '/order/mobile/procurement/order/list',
    {...QUERY, type: 'number?', externalState: 'number?', interiorState: 'number?'},
    ({keyword = '', type, externalState, interiorState, ...paging}, call) => {
      const rows = ordersOf(call)
        .filter(order => isNamed(order, keyword))
        .map(rowOf)
        .filter(
          row =>
            (type === undefined || row.type === type) &&
            (externalState === undefined || row.externalState === externalState) &&
            (interiorState === undefined || row.interiorState === interiorState),
        );
      return page(rows, paging);
    },
  ),

  memberPost('/order/mobile/procurement/order/delete', {id: 'id'}, ({id}, call) => {
    if (orderOf(id, call).stage !== 'draft') throw new Refusal('订单已提交审核，不能删除');
    removeOrder(id, call);
  }),
  memberGet(
    '/order/mobile/initialization/payment/information',
    {productId: 'id', memberId: 'id', memberRoleId: 'id', orderModel: 'id', shopId: 'id?'},
    () => PLAN,
  ),
  memberGet(
    '/order/mobile/trading/rules/by/product/id',
    {productId: 'id', memberId: 'id', memberRoleId: 'id', shopId: 'id?', orderModelId: 'id'},
    ({memberId}) => ({processEnum: PAID_AT_ONCE.includes(memberId) ? 24 : 10}),
  ),
  memberPost('/order/mobile/procurement/order/add', FORM, (_, call) => ({
    orderId: generateOrder(call.given as PurchaseOrderForm, true, call).orderId,
    isPay: true,
  })),
  memberPost('/order/mobile/procurement/order/add/reinsurance/policy', FORM, (_, call) => {
    generateOrder(call.given as PurchaseOrderForm, false, call);
  }),
  memberPost('/order/mobile/procurement/order/update', {id: 'id', orderProductRequests: 'list'}, (_, call) =>
    updateOrder(call.given as Parameters<typeof updateOrder>[0], call),
  ),
  step('purchase/order/cancel', '取消订单', OPEN, 'cancelled'),
  step('procurement/order/submit/examine', '提交审核', ['draft'], 'auditOne'),
  audit('reviewed', {
    from: 'auditOne',
    to: 'auditTwo',
    refused: 'refusedOne',
    operation: '一级审核',
    role: '采购主管',
  }),
  audit('reviewed/two', {
    from: 'auditTwo',
    to: 'submit',
    refused: 'refusedTwo',
    operation: '二级审核',
    role: '财务主管',
  }),
  // The supplier accepts at once and draws up the contract.
  step('procurement/order/submit', '提交订单', ['submit'], 'sign'),
  step('electronic/contracts/affirm', '确认电子合同', ['sign'], 'pay'),
  // Seconds that the platform allows for a payment: an hour, two minutes and five seconds.
  get('/manage/parameter/manage/details', {code: 'text'}, () => ({parameterValue: '3725'})),
  memberGet('/order/mobile/order/pay/details', {id: 'id', orderNo: 'text?'}, ({id}, call) => {
    const due = duePayment(orderOf(id, call));
    if (!due) throw new Refusal('订单无需支付');
    return {paymentInformationId: id * 10 + due.tag, payPrice: Number(due.payAmount)};
  }),
  memberPost(
    '/order/mobile/pending/order/pay',
    {id: 'id', paymentInformationId: 'id', payTypeId: 'id', payType: 'id', payPassword: 'text?'},
    ({id, paymentInformationId, payTypeId: payChannel, payType, payPassword}, call) => {
      const due = duePayment(orderOf(id, call));
      if (due && id * 10 + due.tag !== paymentInformationId)
        throw new Refusal('该笔款项已支付，请勿重复支付');
      return pay({orderIds: [id], payType, payChannel, payPassword, batchNo: 1}, call).codeUrl;
    },
  ),
  memberPost('/order/mobile/audit/sales/invoice', {id: 'id', orderId: 'id'}, ({id, orderId}, call) => {
    if (rowOf(orderOf(orderId, call)).orderDeliveryDetailsId !== id) throw new Refusal('入库单不存在');
    takeStep(orderId, {from: ['stockAudit'], to: 'receive', operation: '审核采购入库单'}, call);
  }),
  memberPost('/order/mobile/receiving/order', {orderId: 'id'}, ({orderId}, call) =>
    receive(orderId, undefined, call),
  ),
  memberPost('/order/mobile/manual/confirm/receipt', {orderId: 'id'}, ({orderId}, call) =>
    receive(orderId, undefined, call),
  ),
  memberPost('/order/mobile/confirm/receipt', {id: 'id', orderId: 'id'}, ({id, orderId}, call) =>
    receive(orderId, id, call),
  ),
  step('filed/order/add', '订单归档', ['archive'], 'done'),
];
