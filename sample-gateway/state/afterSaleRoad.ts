/**
 * What a buyer does with an application, one function each. A step that isn't due is refused; the vendor, and whoever
 * carries the goods, answer at once. He turns a fault down that no picture shows, until the buyer adds one.
 */
import type {DeliveryBatch, Evaluation, RefundBatch} from '../../src/api/types/afterSale';
import {Refusal} from '../route';
import {
  type HeldApplication,
  type HeldLine,
  type NewApplication,
  refundsOf,
  sentCount,
} from './afterSaleRecords';
import {AFTER_SALE_STEPS, type AfterSaleStep} from './afterSaleSteps';
import {timeText} from './orders';

const NO_DELIVERY = 3;
const LOGISTICS = 1;
/** States of a batch, and of a refund. */
const BATCH = {packed: 1, sent: 2, arrived: 3, confirmed: 4};
const REFUND = {paid: 2, missing: 3, received: 4};
const BATCH_NAMES = ['', '待确认发货', '已确认发货', '已确认收货', '已确认回单'];
const FAULTS = /质量|损坏|瑕疵|故障|破损/;

const VENDOR_PLACE = {
  receiveId: 6601,
  receiveAddress: '浙江省宁波市鄞州区下应街道下应物流园3号仓售后部',
  receiveUserName: '售后收货组',
  receiveUserTel: '13605740086',
};

const HOUR = 3_600_000;

/** When this happens. */
function momentOf(held: HeldApplication) {
  if (!held.clock) return timeText();
  held.clock += 5 * HOUR;
  return timeText(held.clock);
}

/** Writes down who has done what; the vendor's doings are no business of the buyer's own records. */
export function record(held: HeldApplication, operate: string, by: 'buyer' | 'vendor', opinion = '') {
  const done = {operate, operateTime: momentOf(held), opinion};
  const roleName = by === 'buyer' ? '采购商' : '供应商';
  held.outerRecords.push({...done, roleName});
  if (by === 'buyer') held.innerRecords.push({...done, roleName, operator: '采购员'});
}

function checkStep(held: HeldApplication, ...steps: AfterSaleStep[]) {
  if (!steps.includes(held.step))
    throw new Refusal(`该申请当前状态为“${AFTER_SALE_STEPS[held.step].name}”，请刷新后重试`);
}

export function setBatch(batch: DeliveryBatch, innerStatus: number) {
  Object.assign(batch, {innerStatus, innerStatusName: BATCH_NAMES[innerStatus]});
}

/** Every note has a delivery of its own; the first of the first application is 7601. */
export const newId = ({id}: HeldApplication, batches: DeliveryBatch[]) =>
  7591 + (id % 100) * 10 + batches.length;

type Counted = {line: HeldLine; count: number};

function newBatch(held: HeldApplication, batches: DeliveryBatch[], goods: Counted[]): DeliveryBatch {
  const deliveryId = newId(held, batches);
  const batch = {
    batch: batches.length + 1,
    deliveryId,
    deliveryNo: `FH${deliveryId}`,
    deliveryNoId: deliveryId,
    deliveryTime: '',
    innerStatus: BATCH.packed,
    innerStatusName: BATCH_NAMES[BATCH.packed],
    detailList: goods.map(({line, count}) => ({
      productId: Number(line.productId),
      productName: line.productName,
      unit: line.unit,
      skuPic: line.skuPic,
      count,
      deliveryCount: 0,
      storageCount: 0,
    })),
  };
  batches.push(batch);
  return batch;
}

/** What of each line has not been sent back yet. */
export const unsent = (held: HeldApplication): Counted[] =>
  held.lines.map(line => ({line, count: line.count - sentCount(held, line)})).filter(({count}) => count > 0);

type Revision = Omit<NewApplication, 'kind' | 'reason' | 'lines'> & Pick<HeldApplication, 'lines'>;

/** Another version, which has to be submitted anew. */
export function revise(held: HeldApplication, revision: Revision) {
  checkStep(held, 'draft', 'refused');
  Object.assign(held, revision, {step: 'draft'});
  record(held, '修改申请单', 'buyer');
}

export function submit(held: HeldApplication) {
  checkStep(held, 'draft');
  record(held, '提交申请单', 'buyer');
  if (FAULTS.test(held.reason) && !held.files.length) {
    held.step = 'refused';
    record(held, '不接受申请', 'vendor', '请补充能看出问题的照片后重新提交');
    return;
  }
  record(held, '接受申请', 'vendor');
  Object.assign(held.back, VENDOR_PLACE);
  if (held.kind === 'repair') {
    record(held, '完成维修并寄回', 'vendor');
    held.step = 'complete';
  } else if (held.back.deliveryType === NO_DELIVERY) settle(held);
  else held.step = held.isByHand ? 'send' : 'note';
}

/** The buyer writes a note of what goes back next; without counts, of all that is left. */
export function addReturnNote(held: HeldApplication, goods = unsent(held)) {
  checkStep(held, 'note');
  if (!goods.length) throw new Refusal('没有可退货发货的商品');
  record(held, '新增退货发货单', 'buyer');
  held.step = 'noteReview';
  return newBatch(held, held.returns, goods);
}

export function reviewReturnNote(held: HeldApplication) {
  checkStep(held, 'noteReview');
  record(held, '审核退货发货单', 'buyer');
  held.step = held.back.deliveryType === LOGISTICS ? 'logistics' : 'send';
}

type Carrier = Pick<DeliveryBatch, 'logisticsId' | 'logisticsOrderNo' | 'logisticsName'>;

/** A logistics order for the newest batch, which the carrier accepts unless he has something against it. */
export function addLogistics(held: HeldApplication, carrier: Carrier, objection?: string) {
  checkStep(held, 'logistics', 'logisticsRefused');
  record(held, '新增物流单', 'buyer');
  Object.assign(held.returns.at(-1)!, carrier);
  held.step = objection ? 'logisticsRefused' : 'send';
  if (objection) record(held, '不接受物流单', 'vendor', objection);
}

const countAs = (batch: DeliveryBatch, name: 'deliveryCount' | 'storageCount') => {
  for (const line of batch.detailList) line[name] = line.count;
};

function arrive(held: HeldApplication, batch: DeliveryBatch) {
  setBatch(batch, BATCH.arrived);
  countAs(batch, 'storageCount');
  const storageId = batch.deliveryId;
  Object.assign(batch, {storageId, storageNo: `RK${storageId}`, storageTime: momentOf(held)});
}

function dispatch(held: HeldApplication, batch: DeliveryBatch, from: string) {
  countAs(batch, 'deliveryCount');
  Object.assign(batch, {deliveryTime: momentOf(held), shipperFullAddress: from});
  record(held, '退货发货', 'buyer');
  arrive(held, batch);
  record(held, '退货收货', 'vendor');
  settle(held);
}

export function batchOf(batches: DeliveryBatch[], deliveryId: number): DeliveryBatch {
  const batch = batches.find(batch => batch.deliveryId === deliveryId);
  if (!batch) throw new Refusal('发货批次不存在');
  return batch;
}

/** Sends a batch off that has been packed, and written down, before. */
export function sendBatch(held: HeldApplication, batch: DeliveryBatch) {
  checkStep(held, 'send');
  if (batch.innerStatus !== BATCH.packed) throw new Refusal('该批次已确认发货');
  dispatch(held, batch, held.back.sendAddress ?? '');
}

type Parcel = Carrier & {from: string; goods: Counted[]};

export function sendByHand(held: HeldApplication, {from, goods, ...carrier}: Parcel) {
  checkStep(held, 'send');
  if (goods.some(({line, count}) => count > line.count - sentCount(held, line)))
    throw new Refusal('发货数量不能超过未退货数量');
  dispatch(held, Object.assign(newBatch(held, held.returns, goods), carrier), from);
}

/** The buyer agrees with what the vendor says to have received. */
export function confirmReceipt(held: HeldApplication, batch: DeliveryBatch) {
  if (batch.innerStatus !== BATCH.arrived) throw new Refusal('该批次不在待确认回单状态');
  setBatch(batch, BATCH.confirmed);
  record(held, '确认退货回单', 'buyer');
  settle(held);
}

/** What comes next follows from the batches: when all goods are back, the vendor gives money or other goods for them. */
export function settle(held: HeldApplication) {
  const states = held.returns.map(({innerStatus}) => innerStatus);
  const goesBack = held.back.deliveryType !== NO_DELIVERY;
  if (states.includes(BATCH.packed)) held.step = 'send';
  else if (states.includes(BATCH.arrived)) held.step = 'receipt';
  else if (goesBack && unsent(held).length) held.step = held.isByHand ? 'send' : 'note';
  else if (held.kind === 'refund') payBack(held);
  else replace(held);
}

function payBack(held: HeldApplication) {
  record(held, '退款', 'vendor');
  held.refunds = refundsOf(held);
  for (const refund of held.refunds.flatMap(({detailList}) => detailList)) {
    held.repay?.(refund.channel, refund.refundAmount);
    Object.assign(refund, {
      refundTime: momentOf(held),
      outerStatus: REFUND.paid,
      outerStatusName: '待确认退款',
      payProve: {fileList: [{proveUrl: '/pictures/goods/1001.svg'}]},
    });
  }
  held.step = held.refunds.some(({detailList}) => detailList.length) ? 'refund' : 'complete';
}

/** The buyer says whether the money has come; while some is missing, the application waits. */
export function confirmRefund(held: HeldApplication, refund: RefundBatch, hasCome: boolean) {
  checkStep(held, 'refund');
  refund.outerStatus = hasCome ? REFUND.received : REFUND.missing;
  refund.outerStatusName = hasCome ? '退款已到账' : '退款未到账';
  record(held, refund.outerStatusName, 'buyer');
  const all = held.refunds.flatMap(({detailList}) => detailList);
  if (all.every(({outerStatus}) => outerStatus === REFUND.received)) held.step = 'complete';
}

function replace(held: HeldApplication) {
  const batch = newBatch(
    held,
    held.replacements,
    held.lines.map(line => ({line, count: line.count})),
  );
  countAs(batch, 'deliveryCount');
  setBatch(batch, BATCH.sent);
  Object.assign(batch, {
    deliveryTime: momentOf(held),
    shipperFullAddress: VENDOR_PLACE.receiveAddress,
    logisticsName: '顺丰速运',
    logisticsOrderNo: `SF${held.id}1`,
  });
  record(held, '换货发货', 'vendor');
  held.step = 'stock';
}

/** The buyer's warehouse writes down what has come in place of the others: all of it, unless it says less. */
export function addStockNote(held: HeldApplication, come: {productId: unknown; count: number}[] = []) {
  checkStep(held, 'stock');
  const batch = held.replacements.at(-1)!;
  const countOf = ({productId, count}: {productId: number; count: number}) =>
    come.find(line => Number(line.productId) === productId)?.count ?? count;
  const exceeded = batch.detailList.find(line => countOf(line) > line.count);
  if (exceeded) throw new Refusal(`${exceeded.productName} 最多可入库${exceeded.count}${exceeded.unit}`);
  for (const line of batch.detailList) line.storageCount = countOf(line);
  record(held, '新增换货入库单', 'buyer');
  Object.assign(batch, {storageId: batch.deliveryId, storageNo: `RK${batch.deliveryId}`});
  held.step = 'stockReview';
}

export function reviewStockNote(held: HeldApplication) {
  checkStep(held, 'stockReview');
  record(held, '审核换货入库单', 'buyer');
  held.step = 'receive';
}

export function receiveReplacement(held: HeldApplication, batch: DeliveryBatch) {
  checkStep(held, 'receive');
  setBatch(batch, BATCH.arrived);
  batch.storageTime = momentOf(held);
  record(held, '换货收货', 'buyer');
  held.step = 'complete';
}

export function complete(held: HeldApplication, evaluate: Evaluation) {
  checkStep(held, 'complete');
  if (!evaluate.content) throw new Refusal('请输入评价内容');
  held.evaluate = evaluate;
  record(held, '确认售后完成', 'buyer', evaluate.content);
  held.step = 'done';
}
