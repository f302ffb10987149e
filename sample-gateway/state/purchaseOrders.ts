/**
 * Orders as the workbench reads them, and the steps that its member takes with them. An order waits in the list of its
 * stage; `takeStep` moves it on, unless a colleague has done so before.
 */
import type {Instalment, PurchaseOrder, PurchaseOrderRow} from '../../src/api/types/order';
import {type HeldOrder, STAGES, type Stage} from '../data/orderStages';
import {parcelOf} from '../data/orders';
import {type Call, Refusal} from '../route';
import {duePayment, moveOn, orderOf, ordersOf, timeText} from './orders';

/** Where the contract of an order is read. */
export const CONTRACT_PAGE = '/pages/contract';

const POINTS_ORDER = 10;

const typeOf = ({quoteNo, orderMode}: HeldOrder) => (orderMode === POINTS_ORDER ? 7 : quoteNo ? 1 : 3);

const moment = (text?: string) => (text ? new Date(text).getTime() : undefined);

const goodsOf = ({products}: HeldOrder): PurchaseOrder['orderProductRequests'] =>
  products.map(({orderProductId, productId, name, spec, logo, refPrice, unit, quantity, deliverType}) => ({
    id: orderProductId,
    productId,
    productName: spec ? `${name}/${spec}` : name,
    imgUrl: logo,
    price: Number(refPrice),
    unit,
    purchaseCount: quantity,
    money: Math.round(Number(refPrice) * quantity * 100) / 100,
    deliveryType: deliverType,
  }));

/** 1 to pay, 2 to confirm, 3 received. */
const stateOfPayment = ({innerStatusName}: HeldOrder['payments'][number]) =>
  innerStatusName === '待支付' ? 1 : innerStatusName === '支付成功' ? 3 : 2;

/** Beside the online channels: how the workbench names what was paid by them. */
const PAY_WAYS: Record<number, number> = {5: 2, 6: 3, 7: 4};

const instalmentsOf = ({orderId, payments}: HeldOrder): Instalment[] =>
  payments.map(payment => ({
    id: orderId * 10 + payment.tag,
    orderId,
    payNode: payment.payNode,
    payCount: payment.tag,
    payRatio: payment.payRate,
    payPrice: Number(payment.payAmount),
    payWay: PAY_WAYS[payment.payChannel] ?? 1,
    payWayName: payment.payChannelName,
    channel: payment.payChannel,
    externalState: stateOfPayment(payment),
    ruleConfigurationId: payment.payType === 1 ? 1 : 0,
    ...(payment.vouchers && {payOrderUrls: JSON.stringify(payment.vouchers)}),
  }));

const isPaid = (payment: HeldOrder['payments'][number]) => stateOfPayment(payment) === 3;

export function rowOf(order: HeldOrder): PurchaseOrderRow {
  const {external, interior} = STAGES[order.stage];
  return {
    id: order.orderId,
    logoUrl: order.logo,
    supplyMembersName: order.vendorMemberName,
    externalState: external,
    interiorState: interior,
    type: typeOf(order),
    productDateilss: goodsOf(order),
    sumPrice: Number(order.totalAmount),
    currentPayments: order.payments.filter(isPaid).length,
    sum: order.payments.length,
    ...(order.stage === 'stockAudit' && {orderDeliveryDetailsId: order.orderId * 10 + 1}),
  };
}

const AUDITS: Stage[] = ['draft', 'refusedOne', 'refusedTwo', 'auditOne', 'auditTwo', 'submit'];
/** Between buyer and supplier, with the stages in which each is the next to come. */
const OUTER_STEPS: [name: string, role: string, stages: Stage[]][] = [
  ['提交订单', '采购商', AUDITS],
  ['确认电子合同', '采购商', ['sign']],
  ['支付订单', '采购商', ['pay', 'payReview', 'payRest']],
  ['订单发货', '供应商', ['deliver']],
  ['确认收货', '采购商', ['stockIn', 'stockAudit', 'receive', 'receiveByHand']],
  ['订单归档', '采购商', ['archive']],
];
const INNER_STEPS: typeof OUTER_STEPS = [
  ['新增采购订单', '采购员', ['draft', 'refusedOne', 'refusedTwo']],
  ['审核订单(一级)', '采购主管', ['auditOne']],
  ['审核订单(二级)', '财务主管', ['auditTwo']],
  ['提交订单', '采购员', ['submit']],
];

function stepsOf(steps: typeof OUTER_STEPS, stage: Stage) {
  const next = steps.findIndex(([, , stages]) => stages.includes(stage));
  return steps.map(([operationalProcess, roleName], index) => ({
    operationalProcess,
    roleName,
    isExecute: stage !== 'cancelled' && (next < 0 || index < next),
  }));
}

const CONTRACTED: Stage[] = [
  'sign',
  'pay',
  'payReview',
  'payRest',
  'stockIn',
  'stockAudit',
  'receive',
  'archive',
];

/** The order as a document of the workbench. */
export function documentOf(order: HeldOrder): PurchaseOrder {
  const {external, interior} = STAGES[order.stage];
  const {orderId, records = [], invoice, requirement, deliveries} = order;
  const area = [order.areaName, order.address].filter(Boolean).join('');
  const paid = order.payments.filter(isPaid).reduce((sum, {payAmount}) => sum + Number(payAmount) * 100, 0);
  return {
    id: orderId,
    orderNo: order.orderNo,
    quotationNo: order.quoteNo,
    orderThe: order.digest ?? '',
    type: typeOf(order),
    supplyMembersName: order.vendorMemberName,
    supplyMembersId: order.vendorMemberId,
    supplyMembersRoleId: order.vendorRoleId,
    createTime: moment(order.createTime)!,
    externalState: external,
    interiorState: interior,
    deliveryType: order.products[0].deliverType,
    deliveryTime: order.wantedAt ?? moment(order.createTime)! + 7 * 86_400_000,
    fullAddress: area,
    phone: order.phone,
    receiverName: order.consignee,
    needTheInvoice: invoice ? 1 : 0,
    ...(invoice && {
      taxNo: invoice.taxNo,
      theInvoiceInfo: {
        id: 1,
        type: invoice.invoiceKind === 1 ? 1 : 2,
        kind: invoice.invoiceTypeName.includes('专用') ? 2 : 1,
        invoiceTitle: invoice.title,
        taxNo: invoice.taxNo,
      } as PurchaseOrder['theInvoiceInfo'],
    }),
    pageRequire: requirement?.pack,
    restsRequire: requirement?.remark,
    sumPrice: Number(order.totalAmount),
    // The workbench has no line for taxes.
    amount: Number(order.productAmount) + Number(order.taxes),
    freight: Number(order.freight),
    preferentialDeduction:
      Number(order.promotionAmount) + Number(order.couponAmount) + Number(order.deductionAmount),
    alreadyPay: Math.round(paid) / 100,
    orderProductRequests: goodsOf(order),
    paymentInformationResponses: instalmentsOf(order),
    ...(order.records &&
      CONTRACTED.includes(order.stage) && {
        electronicContractName: `采购合同 ${order.orderNo}.pdf`,
        electronicContractUrl: `${CONTRACT_PAGE}?no=${order.orderNo}`,
        signatureLogId: orderId,
      }),
    orderDeliveryDetailsResponses: batchesOf(order),
    externalWorkflowFlowRecordLogResponses: stepsOf(OUTER_STEPS, order.stage),
    interiorWorkflowFlowRecordLogResponses: stepsOf(INNER_STEPS, order.stage),
    externalProcurementOrderLogResponses: records,
    interiorProcurementOrderLogResponses: records,
    ...(deliveries[0] && {
      name: '浙江省宁波市鄞州区下应街道下应物流园3号仓',
      deliverTime: moment(String(deliveries[0].deliverTime)),
      deliverNo: String(deliveries[0].logisticsNo),
      logisticsCompany: String(deliveries[0].company),
    }),
  };
}

const batchId = (orderId: number, batchNo: number) => orderId * 10 + batchNo;

/** What the record of an order says once the receipt for its goods is written. */
export const RECEIPT_ADDED = '新增采购入库单';

/** Goods that were sent together. */
const batchesOf = ({
  orderId,
  deliveries,
  products,
  records,
}: HeldOrder): PurchaseOrder['orderDeliveryDetailsResponses'] =>
  deliveries.map(({batchNo, showReceive, deliverTime, logisticsNo, company, products: sent}) => ({
    id: batchId(orderId, batchNo),
    deliveryBatch: batchNo,
    interiorState: showReceive ? 4 : 6,
    deliveryNo: `FH${batchId(orderId, batchNo)}`,
    deliveryTime: moment(String(deliverTime)),
    logisticsNo: String(logisticsNo),
    logisticsCompanyName: String(company),
    storageNo: `RK${batchId(orderId, batchNo)}`,
    storageTime:
      records?.find(({operation}) => operation === RECEIPT_ADDED)?.operationTime ??
      Math.min(moment(String(deliverTime))! + 86_400_000, Date.now()),
    orderDeliveryProducts: (sent as {name: string; delivered: number; stored?: number}[]).map(
      ({name, delivered, stored = delivered}, index) => {
        const {quantity} = products[index];
        return {
          productName: name,
          purchaseCount: quantity,
          deliverGoodsCount: delivered,
          differenceCount: quantity - delivered,
          storageCount: stored,
        };
      },
    ),
  }));

/** The goods of one batch have come, or of all. When nothing is missing any more, the order can be filed. */
export function receive(orderId: number, batch: number | undefined, call: Call) {
  const order = orderOf(orderId, call);
  const open = order.deliveries.filter(({showReceive}) => showReceive);
  const found = batch ? open.filter(({batchNo}) => batchId(orderId, batchNo) === batch) : open;
  if (batch && !found.length) throw new Refusal('该批次已被同事确认收货');
  const isLast = found.length === open.length;
  const from: Stage[] = ['receive', 'receiveByHand'];
  takeStep(orderId, {from, to: isLast ? 'archive' : order.stage, operation: '确认收货'}, call);
  for (const delivery of found) Object.assign(delivery, {showReceive: false, innerStatusName: '已确认收货'});
}

/** What waits in the list of these stages, newest first. */
export const waitingOrders = (stages: Stage[], call: Call) =>
  ordersOf(call).filter(({stage, records}) => records && stages.includes(stage));

type Step = {from: Stage[]; to: Stage; operation: string; role?: string; opinion?: string};

export function takeStep(id: number, {from, to, operation, role = '采购员', opinion}: Step, call: Call) {
  const order = orderOf(id, call);
  if (!from.includes(order.stage)) {
    throw new Refusal(`该订单已被同事处理，当前状态为“${STAGES[order.stage].inner[1]}”`);
  }
  moveOn(order, to);
  const record = {operation, roleName: role, operationTime: Date.now(), auditOpinion: opinion ?? null};
  order.records = [record, ...(order.records ?? [])];
  if (to === 'pay' && order.payments[0] && !duePayment(order)) order.payments[0].showPay = true;
}

/** The supplier sends what is paid at once. */
export function sendPaidOrders(call: Call) {
  for (const order of waitingOrders(['deliver'], call)) {
    const {orderId, products} = order;
    order.deliveries = [parcelOf(products, {orderId, batchNo: 1, deliverTime: timeText()})];
    takeStep(orderId, {from: ['deliver'], to: 'stockIn', operation: '订单发货', role: '供应商'}, call);
  }
}
