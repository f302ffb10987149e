import type {Attachment, Evaluation, Journey, QueueRow} from '../../src/api/types/afterSale';
import type {AfterSaleOrder, OrderPayment} from '../../src/api/types/order';
import type {AfterSaleKind} from '../../src/services/afterSale/kinds';
import {paymentNodes, reasonsOf} from '../data/afterSales';
import type {HeldOrder} from '../data/orderStages';
import {type Fields, type MemberCall, memberGet, memberPost, page, Refusal, type Route} from '../route';
import {addApplication, applicationOf, appliedCount, removeApplication, waitingAt} from '../state/afterSale';
import {
  type AppliedLine,
  goodsLineOf,
  type HeldApplication,
  orderTypeOf,
  processOf,
  recordOf,
  refundOfLine,
} from '../state/afterSaleRecords';
import {complete, newId, revise, submit} from '../state/afterSaleRoad';
import {type AfterSaleStep, statusOf} from '../state/afterSaleSteps';
import {buyerRecord, orderOf} from '../state/orders';
import {paidPrice} from '../state/prices';

const QUEUE = {current: 'id', pageSize: 'id', applyAbstract: 'text?'} satisfies Fields;
const EXCHANGE = 2;

function orderForSales(orderId: number, call: MemberCall): HeldOrder {
  const order = orderOf(orderId, call);
  if (!buyerRecord(order).showAfterSales) throw new Refusal('该订单当前不能申请售后');
  return order;
}

/** Goods of an order, with how many of them have been applied for already. */
function goodsForSales(order: HeldOrder, call: MemberCall): AfterSaleOrder {
  return {
    orderId: order.orderId,
    orderNo: order.orderNo,
    orderType: orderTypeOf(order),
    vendorMemberId: order.vendorMemberId,
    vendorRoleId: order.vendorRoleId,
    vendorMemberName: order.vendorMemberName,
    shopId: order.shopId,
    logo: order.logo,
    products: order.products.map(product => {
      const line = goodsLineOf(order, product);
      return {
        productId: line.orderRecordId,
        productNo: line.productId,
        name: line.productName,
        category: line.category,
        brand: line.brand,
        unit: line.unit,
        price: line.purchasePrice,
        quantity: line.purchaseCount,
        logo: line.skuPic,
        processKey: processOf(product.productId),
        tax: true,
        taxRate: 13,
        skuId: line.skuId,
        returnCount: appliedCount('refund', line.orderRecordId, call),
        maintainCount: appliedCount('repair', line.orderRecordId, call),
      };
    }),
  };
}

/** What a saved form says, whatever its kind calls it. */
type Written = {lines: Record<string, unknown>[]; files: Attachment[]; back: Journey; forth: Journey};

function readLines(
  {kind}: {kind: AfterSaleKind},
  lines: Written['lines'],
  order: HeldOrder,
  call: MemberCall,
) {
  return lines.map((line): AppliedLine => {
    const orderRecordId = Number(line.orderRecordId);
    const product = order.products.find(({orderProductId}) => orderProductId === orderRecordId);
    if (!product) throw new Refusal('订单中没有该商品');
    const count = Number(line[COUNTS[kind]]);
    const left = product.quantity - (kind === 'exchange' ? 0 : appliedCount(kind, orderRecordId, call));
    if (!(count > 0)) throw new Refusal(`请填写 ${product.name} 的数量`);
    if (count > left) throw new Refusal(`${product.name} 最多还可申请${left}${product.unit}`);
    const payList = paymentNodes(order, paidPrice(order, product) * count);
    return {orderRecordId, count, payList: kind === 'refund' ? payList : undefined};
  });
}

function checkFiles(files: Attachment[]) {
  if (files.some(({filePath}) => !/^(https?:|\/)/.test(filePath))) throw new Refusal('附件尚未上传');
}

const COUNTS = {refund: 'returnCount', exchange: 'replaceCount', repair: 'repairCount'};
const IDS = {refund: 'returnId', exchange: 'replaceId', repair: 'repairId'};
const REASONS = {refund: 'returnReason', exchange: 'replaceReason', repair: 'repaireReason'};

/** Of a saved repair the buyer can take goods away, and change their counts. */
const keptLines = ({lines}: HeldApplication, written: Written['lines']) =>
  lines.flatMap(line => {
    const changed = written.find(({orderRecordId}) => orderRecordId === line.orderRecordId);
    if (!changed) return [];
    const count = Number(changed.repairCount);
    if (!(count > 0 && count <= line.purchaseCount)) throw new Refusal(`请修改 ${line.productName} 的数量`);
    return {...line, count};
  });

/** A new application when its id is 0, else another version of one that the vendor has not accepted. */
function save(kind: AfterSaleKind, call: MemberCall) {
  const {given} = call;
  const isRepair = kind === 'repair';
  const files = (given[isRepair ? 'faultFileList' : 'proofFileList'] ?? []) as Attachment[];
  checkFiles(files);
  const written = {
    applyAbstract: String(given.applyAbstract ?? ''),
    files,
    back: (given.returnGoodsAddress ?? {}) as Journey,
    forth: (given.replaceGoodsAddress ?? {}) as Journey,
    repairAddress: String(given.repairAddress ?? ''),
  };
  if (!written.applyAbstract) throw new Refusal('请填写申请单摘要');
  if (!isRepair && written.back.deliveryType !== 3 && !written.back.sendId)
    throw new Refusal('请选择退货地址');
  if (kind === 'exchange' && !written.forth.receiveId) throw new Refusal('请选择换货地址');

  const id = Number(given[IDS[kind]]);
  const lines = given[`${{refund: 'return', exchange: 'replace', repair: 'repair'}[kind]}GoodsList`];
  if (!Array.isArray(lines) || !lines.length) throw new Refusal('请选择商品');
  if (id) {
    const held = applicationOf(kind, id, call);
    revise(held, {...written, lines: isRepair ? keptLines(held, lines) : held.lines});
    return;
  }
  const order = orderForSales(Number(lines[0].orderId), call);
  if (order.vendorMemberId !== given.supplierMemberId) throw new Refusal('供应会员与订单不符');
  const reason = String(given[REASONS[kind]] ?? '');
  if (!reason) throw new Refusal('请填写原因');
  addApplication(order, {...written, kind, reason, lines: readLines({kind}, lines, order, call)}, call);
}

/** An application as a row of the queue that it waits in. */
function queueRow(held: HeldApplication): QueueRow & Record<string, unknown> {
  const {kind, id, step, returns, replacements, refunds} = held;
  const goesBack = returns.at(-1);
  const comes = replacements.at(-1);
  const received = refunds.flatMap(({detailList}) => detailList).filter(({outerStatus}) => outerStatus === 4);
  const isNoteDue = step === 'note';
  return {
    ...{refund: {returnId: id}, exchange: {replaceId: id}, repair: {applyId: id}}[kind],
    ...statusOf(kind, step),
    applyAbstract: held.applyAbstract,
    applyTime: held.applyTime,
    supplierName: held.supplierName,
    returnBatch: returns.length + (isNoteDue ? 1 : 0) || undefined,
    returnDeliveryNo: isNoteDue ? `FH${newId(held, returns)}` : goesBack?.deliveryNo,
    returnDeliveryId: goesBack?.deliveryId,
    returnLogisticsId: goesBack?.logisticsId,
    ...(kind === 'refund' && {
      refundAmount: refundOfLine(held.lines.flatMap(({payList = []}) => payList)),
      refunded: Math.round(received.reduce((sum, {refundAmount}) => sum + refundAmount * 100, 0)) / 100,
    }),
    ...(comes && {
      replaceBatch: comes.batch,
      replaceDeliveryId: comes.deliveryId,
      replaceStorageId: comes.storageId,
      replaceStorageNo: comes.storageNo,
    }),
  };
}

const SERVICES = {refund: 'returnGoods', exchange: 'replaceGoods', repair: 'repairGoods'};
const pathOf = (kind: AfterSaleKind, call: string) => `/as/mobile/${SERVICES[kind]}/${call}`;

/** The applications that wait for the buyer at one of these steps. */
const queue = (kind: AfterSaleKind, path: string, ...steps: AfterSaleStep[]) =>
  // The field's name is that of one of the texts that are searched.
  memberGet(pathOf(kind, path), QUEUE, ({applyAbstract = '', ...paging}, call) => {
    const found = waitingAt(kind, steps, call).filter(({applyNo, applyAbstract: about, supplierName}) =>
      [applyNo, about, supplierName].some(text => text.includes(applyAbstract)),
    );
    return page(found.map(queueRow), paging);
  });

/** What all three kinds have in common. */
const commonRoutes = (kind: AfterSaleKind): Route[] => [
  memberGet(pathOf(kind, 'getReasonList'), {}, () => reasonsOf(kind)),
  memberPost(pathOf(kind, 'saveByConsumer'), {[IDS[kind]]: 'id'}, (_, call) => save(kind, call)),
  memberPost(pathOf(kind, 'submitByConsumer'), {dataId: 'id'}, ({dataId}, call) =>
    submit(applicationOf(kind, dataId, call)),
  ),
  memberPost(pathOf(kind, 'deleteByConsumer'), {dataId: 'id'}, ({dataId}, call) => {
    const held = applicationOf(kind, dataId, call);
    if (held.step !== 'draft') throw new Refusal('申请单已提交，不能删除');
    removeApplication(held, call);
  }),
  // A return's id comes under the name of the exchange's.
  memberGet(
    pathOf(kind, 'getDetailByConsumer'),
    {replaceId: 'id?', repairId: 'id?'},
    ({replaceId, repairId}, call) => recordOf(applicationOf(kind, replaceId ?? repairId ?? 0, call)),
  ),
  memberPost(pathOf(kind, 'confirmComplete'), {[IDS[kind]]: 'id', evaluate: 'record'}, ({evaluate}, call) =>
    complete(applicationOf(kind, Number(call.given[IDS[kind]]), call), evaluate as Evaluation),
  ),
  ...(['outer', 'inner'] as const).map(side =>
    memberGet(
      pathOf(kind, `page${side === 'outer' ? 'Outer' : 'Inner'}WorkflowRecordByConsumer`),
      {dataId: 'id', current: 'id', pageSize: 'id'},
      ({dataId, ...paging}, call) => page(applicationOf(kind, dataId, call)[`${side}Records`], paging),
    ),
  ),
  queue(kind, 'pageToBeSubmitByConsumer', 'draft', 'refused'),
];

const returnQueues = (kind: 'refund' | 'exchange') => [
  queue(kind, 'pageToBeAddReturnDeliveryGoods', 'note', 'noteReview'),
  queue(kind, 'pageToBeAddLogisticsByConsumer', 'logistics', 'logisticsAsked', 'logisticsRefused'),
  queue(kind, 'pageToBeReturnDeliveryGoods', 'send'),
  queue(kind, 'pageToBeConfirmReturnGoodsReceipt', 'receipt'),
  queue(kind, 'pageToBeComplete', 'complete'),
];

export const afterSaleRoutes: Route[] = [
  memberGet(
    '/order/mobile/common/after/sale',
    {orderId: 'id', afterSalesType: 'id', shopId: 'id'},
    ({orderId, afterSalesType}, call) => {
      const order = orderForSales(orderId, call);
      if (orderTypeOf(order) === 7 && afterSalesType !== EXCHANGE) throw new Refusal('积分订单仅支持换货');
      return goodsForSales(order, call);
    },
  ),
  memberGet('/order/mobile/common/after/sale/payment/find', {orderId: 'id'}, ({orderId}, call) =>
    orderOf(orderId, call).payments.map(
      (payment): OrderPayment => ({
        paymentId: orderId * 10 + payment.tag,
        batchNo: payment.tag,
        payNode: payment.payNode,
        payRate: payment.payRate / 100,
        payAmount: Number(payment.payAmount),
        payType: payment.payChannel,
        payTypeName: payment.payChannelName,
        payChannel: payment.payChannel,
        payChannelName: payment.payChannelName,
        payTime: payment.payTime,
        fundMode: 1,
        tradeNo: `T${orderId}${payment.tag}`,
      }),
    ),
  ),
  ...(['refund', 'exchange', 'repair'] as const).flatMap(commonRoutes),
  ...returnQueues('refund'),
  ...returnQueues('exchange'),
  queue('refund', 'pageToBeConfirmRefund', 'refund'),
  queue('exchange', 'pageToBeAddReplaceGoodsStorage', 'stock', 'stockReview'),
  queue('exchange', 'pageToBeReplaceReceiveGoods', 'receive'),
  queue('repair', 'pageToBeConfirmComplete', 'complete'),
  memberGet(
    pathOf('repair', 'pageRepairGoods'),
    {repairId: 'id', current: 'id', pageSize: 'id'},
    ({repairId, ...paging}, call) => {
      const {lines} = applicationOf('repair', repairId, call);
      return page(
        lines.map(({count: repairCount, ...line}) => ({...line, repairCount})),
        paging,
      );
    },
  ),
];
