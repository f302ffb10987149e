import type {
  Attachment,
  DeliveryBatch,
  Evaluation,
  Journey,
  OperationRecord,
  PaymentNode,
  RefundLine,
} from '../../src/api/types/afterSale';
import type {BuyerOrderProduct} from '../../src/api/types/order';
import type {AfterSaleKind} from '../../src/services/afterSale/kinds';
import {categories, goodsByIds} from '../data/goods';
import type {HeldOrder} from '../data/orderStages';
import {shops} from '../data/shops';
import {Refusal} from '../route';
import {type AfterSaleStep, statusOf, tasksOf} from './afterSaleSteps';
import {timeText} from './orders';
import {paidPrice} from './prices';

/** Goods of an order, with how many of them the application is about. */
export type HeldLine = ReturnType<typeof goodsLineOf> & {
  /** Names the line within its application. */
  detailId: number;
  count: number;
  reason?: string;
  payList?: PaymentNode[];
};

export type HeldApplication = {
  kind: AfterSaleKind;
  id: number;
  buyerId: number;
  orderId: number;
  step: AfterSaleStep;
  applyNo: string;
  applyAbstract: string;
  applyTime: string;
  reason: string;
  supplierName: string;
  parentMemberId: number;
  parentMemberRoleId: number;
  shopId: number;
  shopName: string;
  shopLogo: string;
  /** 3 bought from stock, 7 paid for with points. */
  orderType: number;
  /** The buyer sends the goods as he likes, without notes and logistics orders. */
  isByHand: boolean;
  lines: HeldLine[];
  files: Attachment[];
  /** The way of the goods that go back, and of those that come in their place. */
  back: Journey;
  forth: Journey;
  /** An address record as JSON text: where a repair comes back to. */
  repairAddress: string;
  returns: DeliveryBatch[];
  replacements: DeliveryBatch[];
  refunds: RefundLine[];
  /** Newest last. The inner ones are the buyer's own. */
  outerRecords: OperationRecord[];
  innerRecords: OperationRecord[];
  evaluate?: Evaluation;
  /** Brings money back the way it was paid; for samples that has happened long ago. */
  repay?: (payChannel: number, amount: number) => void;
  /** Samples have happened in the past: the moment of what is done next. */
  clock?: number;
};

const POINTS_ORDERS = [10, 11];
export const BY_HAND = {refund: 31, exchange: 30, repair: 0};
const IN_BATCHES = {refund: 18, exchange: 20, repair: 0};

/** Goods whose ids are even go back in batches, the others by hand: one application can't hold both. */
export const processOf = (productId: number) => (productId % 2 ? 'afterSaleByHand' : 'afterSaleInBatches');

/** The last of the ids is the category's own, those before it the ones above. */
export const categoryName = (ids: number[]) =>
  categories
    .flatMap(({children}) => children)
    .flatMap(({children}) => children)
    .find(category => category.id === ids.at(-1))?.name ?? '';

/** A line of an order as after-sales know it. */
export function goodsLineOf(order: HeldOrder, product: BuyerOrderProduct) {
  const [goods] = goodsByIds([product.productId]);
  return {
    orderRecordId: product.orderProductId,
    orderId: order.orderId,
    orderNo: order.orderNo,
    productId: String(product.productId),
    productName: product.spec ? `${product.name}/${product.spec}` : product.name,
    category: goods ? categoryName(goods.categoryIds) : '积分礼品',
    brand: shops.find(({brandId}) => brandId === goods?.brandId)?.brand ?? '',
    unit: product.unit,
    skuPic: product.logo,
    skuId: product.skuId,
    purchasePrice: paidPrice(order, product),
    purchaseCount: product.quantity,
    isNeedReturn: 1,
  };
}

export const orderTypeOf = ({orderMode}: HeldOrder) => (POINTS_ORDERS.includes(orderMode) ? 7 : 3);

/** Goods of an order, by its line, with how many of them are meant. */
export type AppliedLine = {orderRecordId: number; count: number; payList?: PaymentNode[]};

export type NewApplication = Pick<
  HeldApplication,
  'kind' | 'applyAbstract' | 'reason' | 'files' | 'back' | 'forth' | 'repairAddress'
> & {lines: AppliedLine[]};

/** A new application for goods of an order. */
export function makeApplication(
  order: HeldOrder,
  id: number,
  {lines, ...written}: NewApplication,
): HeldApplication {
  const {kind, reason} = written;
  return {
    ...written,
    id,
    buyerId: order.buyerId,
    orderId: order.orderId,
    step: 'draft',
    applyNo: `${{refund: 'TH', exchange: 'HH', repair: 'WX'}[kind]}${id}`,
    applyTime: timeText(),
    supplierName: order.vendorMemberName,
    parentMemberId: order.vendorMemberId,
    parentMemberRoleId: order.vendorRoleId,
    shopId: order.shopId,
    shopName: order.vendorMemberName,
    shopLogo: order.logo,
    orderType: orderTypeOf(order),
    isByHand: processOf(Number(order.products[0].productId)) === 'afterSaleByHand',
    lines: lines.map(({orderRecordId, count, payList}, index) => {
      const product = order.products.find(({orderProductId}) => orderProductId === orderRecordId);
      if (!product) throw new Refusal('订单中没有该商品');
      return {...goodsLineOf(order, product), detailId: id * 100 + index + 1, count, reason, payList};
    }),
    returns: [],
    replacements: [],
    refunds: [],
    outerRecords: [],
    innerRecords: [],
  };
}

/** How many pieces of a line are in one of the batches, or have arrived with one. */
export const sentCount = (
  {returns}: HeldApplication,
  {productId}: Pick<HeldLine, 'productId'>,
  name: 'count' | 'storageCount' = 'count',
) =>
  returns
    .flatMap(({detailList}) => detailList)
    .reduce((sum, line) => sum + (String(line.productId) === productId ? line[name] : 0), 0);

const countName = {refund: 'returnCount', exchange: 'replaceCount', repair: 'repairCount'} as const;

/** The application with all that its pages read, whatever its kind. */
export function recordOf(held: HeldApplication) {
  const {kind, id, step, isByHand, reason, files, lines, back, forth} = held;
  const {refunds, returns, replacements, outerRecords, evaluate} = held;
  const goodsDetailList = lines.map(({detailId, count, reason: lineReason, payList, ...line}) => ({
    ...line,
    [countName[kind]]: count,
    purchaseAmount: amountOf(line),
    noDeliveryCount: count - sentCount(held, line),
    receiveCount: sentCount(held, line, 'storageCount'),
    ...(kind === 'refund' && {
      returnDetailId: detailId,
      returnReason: lineReason,
      payList,
      refundAmount: refundOfLine(payList),
    }),
    ...(kind === 'exchange' && {detailId, replaceReason: lineReason}),
  }));
  return {
    ...{refund: {returnId: id}, exchange: {replaceId: id}, repair: {applyId: id}}[kind],
    ...{refund: {returnReason: reason}, exchange: {replaceReason: reason}, repair: {repaireReason: reason}}[
      kind
    ],
    ...statusOf(kind, step),
    applyNo: held.applyNo,
    applyAbstract: held.applyAbstract,
    applyTime: held.applyTime,
    supplierName: held.supplierName,
    parentMemberId: held.parentMemberId,
    parentMemberRoleId: held.parentMemberRoleId,
    shopName: held.shopName,
    orderType: held.orderType,
    taskType: (isByHand ? BY_HAND : IN_BATCHES)[kind],
    outerTaskList: tasksOf(kind, step),
    faultFileList: files,
    evaluate,
    ...(kind === 'repair'
      ? {repairAddress: held.repairAddress, outerRecordList: outerRecords}
      : {returnGoodsAddress: back, goodsDetailList, returnDeliveryGoodsList: returns}),
    ...(kind === 'refund' && {refundList: refunds.length ? refunds : refundsOf(held)}),
    ...(kind === 'exchange' && {replaceGoodsAddress: forth, replaceDeliveryGoodsList: replacements}),
  };
}

const amountOf = ({purchasePrice, purchaseCount}: {purchasePrice: number; purchaseCount: number}) =>
  Math.round(purchasePrice * purchaseCount * 100) / 100;

/** What is to be paid back for each line, payment by payment. */
export const refundsOf = ({lines}: HeldApplication): RefundLine[] =>
  lines.map(({payList = [], count, detailId, ...line}) => {
    const paid = payList.filter(({payTime}) => payTime);
    return {
      ...line,
      returnCount: count,
      purchaseAmount: amountOf(line),
      payAmount: Math.round(paid.reduce((sum, {payRatio}) => sum + payRatio, 0) * amountOf(line)) / 100,
      refundAmount: refundOfLine(payList),
      detailList: paid.map((node, index) => ({
        refundId: detailId * 10 + index + 1,
        payCount: node.payCount,
        payNode: node.payNode,
        payWayName: node.payWayName ?? '',
        channel: node.channel,
        payAmount: node.payAmount,
        payRatio: node.payRatio / 100,
        refundAmount: node.refundAmount,
        outerStatus: 1,
        outerStatusName: '未退款',
      })),
    };
  });

export const refundOfLine = (payList: PaymentNode[] = []) =>
  Math.round(payList.reduce((sum, {refundAmount}) => sum + refundAmount * 100, 0)) / 100;
