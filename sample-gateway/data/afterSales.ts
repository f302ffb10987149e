import type {PaymentNode} from '../../src/api/types/afterSale';
import type {AfterSaleKind} from '../../src/services/afterSale/kinds';
import {type HeldApplication, makeApplication} from '../state/afterSaleRecords';
import * as road from '../state/afterSaleRoad';
import {type AfterSaleStep, stepsOf} from '../state/afterSaleSteps';
import {timeText} from '../state/orders';
import {paidPrice} from '../state/prices';
import type {Member} from './members';
import type {HeldOrder} from './orderStages';
import {sampleOrders} from './orders';

const REASONS: Record<AfterSaleKind, string[]> = {
  refund: ['七天无理由退货', '多拍、错拍', '商品质量问题', '与描述不符', '发错货'],
  exchange: ['规格拍错', '商品质量问题', '发错货', '运输途中破损'],
  repair: ['使用中出现故障', '配件损坏', '需要保养检测'],
};
export const reasonsOf = (kind: AfterSaleKind) => REASONS[kind].map((text, index) => ({id: index + 1, text}));

const DAY = 86_400_000;
const FIRST_DAY = new Date(2026, 2, 8, 14, 20).getTime();
const BUYERS = [3001, 3003];
const ABSTRACT = {refund: '退货', exchange: '换货', repair: '维修'};

export const SHIPPER = {
  sendId: 6551,
  sendAddress: '浙江省杭州市滨江区江南大道3900号2号仓退货口',
  sendUserName: '云栖退货组',
  sendUserTel: '13700137000',
};
const RECEIVER = {
  receiveId: 6501,
  receiveAddress: '浙江省杭州市西湖区文三路478号华星时代广场12层',
  receiveUserName: '林夏',
  receiveUserTel: '13800138000',
};
const REPAIR_ADDRESS = {
  id: 6501,
  receiverName: RECEIVER.receiveUserName,
  phone: RECEIVER.receiveUserTel,
  fullAddress: RECEIVER.receiveAddress,
};

/** The payments of an order, with what of them a goods line gets back. */
export const paymentNodes = ({orderId, payments}: HeldOrder, amount: number): PaymentNode[] =>
  payments.map(payment => ({
    payId: orderId * 10 + payment.tag,
    payCount: payment.tag,
    payNode: payment.payNode,
    payRatio: payment.payRate,
    payAmount: Number(payment.payAmount),
    payWay: payment.payChannel,
    payWayName: payment.payChannelName,
    channel: payment.payChannel,
    channelName: payment.payChannelName,
    refundAmount: payment.payTime ? Math.round(amount * payment.payRate) / 100 : 0,
    payTime: payment.payTime,
    payRuleId: 1,
    externalState: 3,
    transactionPayId: `T${orderId}${payment.tag}`,
  }));

/** Sends all that is left, or half of it where there are several pieces. */
const half = (held: HeldApplication) =>
  road.unsent(held).map(({line, count}) => ({line, count: Math.ceil(count / 2)}));

/** What the buyer does next at each step. */
const DOINGS: Partial<Record<AfterSaleStep, (held: HeldApplication) => unknown>> = {
  draft: road.submit,
  note: held => road.addReturnNote(held, half(held)),
  noteReview: road.reviewReturnNote,
  logistics(held) {
    const logisticsId = (held.kind === 'refund' ? 7700 : 7720) + (held.id % 100);
    road.addLogistics(held, {logisticsId, logisticsOrderNo: `WL${logisticsId}`, logisticsName: '德邦快递'});
  },
  send: held => road.sendBatch(held, held.returns.at(-1)!),
  receipt: held => road.confirmReceipt(held, held.returns.at(-1)!),
  refund: held => {
    for (const refund of held.refunds.flatMap(line => line.detailList))
      road.confirmRefund(held, refund, true);
  },
  stock: road.addStockNote,
  stockReview: road.reviewStockNote,
  receive: held => road.receiveReplacement(held, held.replacements[0]),
  complete: held => road.complete(held, {level: 5, content: '处理得很快，客服也很耐心。'}),
};

/** Where the vendor or the carrier has to act nobody stays for long: these stand behind a step of the buyer. */
const PASSED_FROM: Partial<Record<AfterSaleStep, AfterSaleStep>> = {
  asked: 'draft',
  refused: 'draft',
  // The order is there, and waits for the carrier or has been refused by him.
  logisticsAsked: 'send',
  logisticsRefused: 'send',
  arriving: 'send',
  payBack: 'receipt',
  replacing: 'receipt',
};

function bringTo(held: HeldApplication, step: AfterSaleStep) {
  while (held.step !== (PASSED_FROM[step] ?? step)) DOINGS[held.step]!(held);
  held.step = step;
}

/** Large orders, of which some pieces can still be applied for. */
const ORDERS = [7031, 7032, 7033, 7034];

/**
 * One application at each step of each kind, the newest at the end of its road. Before them the one that has something
 * of everything, and behind them one whose goods go back by hand.
 */
export function sampleApplications(member: Member): HeldApplication[] {
  if (!BUYERS.includes(member.memberId)) return [];
  const orders = sampleOrders(member);
  return (['refund', 'exchange', 'repair'] as const).flatMap((kind, place) => {
    const steps: AfterSaleStep[] = ['complete', ...stepsOf(kind)];
    if (kind !== 'repair') steps.push('send');
    return steps.map((step, index) => {
      const order = orders.find(({orderId}) => orderId === (index ? ORDERS[index % ORDERS.length] : 7001))!;
      const count = index ? 1 : 2;
      const held = makeApplication(order, 7301 + place * 100 + index, {
        kind,
        applyAbstract: `${order.digest}${ABSTRACT[kind]}`,
        reason: REASONS[kind][index % REASONS[kind].length],
        files: [{fileName: '商品照片.jpg', filePath: order.products[0].logo}],
        lines: order.products.map(product => ({
          orderRecordId: product.orderProductId,
          count,
          payList: paymentNodes(order, paidPrice(order, product) * count),
        })),
        back: {deliveryType: 1, ...SHIPPER},
        forth: {deliveryType: 1, ...RECEIVER},
        repairAddress: JSON.stringify(REPAIR_ADDRESS),
      });
      held.isByHand = index > 0 && index === steps.length - 1;
      const applied = FIRST_DAY + index * DAY;
      Object.assign(held, {applyTime: timeText(applied), clock: applied});
      bringTo(held, step);
      held.clock = undefined;
      return held;
    });
  });
}
