import type {ReplaceGoodsLine, ReturnGoodsLine} from '@/api/types/afterSale';
import type {InfoRow} from '@/components/InfoList';
import {type AfterSaleKind, checkIsPointsOrder} from '@/services/afterSale';
import {formatMessage, type TextId} from '@/services/text';
import type {RepairLine} from '../routes';

export type ApplicationLine = Partial<ReturnGoodsLine & ReplaceGoodsLine & RepairLine>;

const row = (label: TextId, value?: string | number): InfoRow => ({label, extra: String(value ?? '')});

/** What was bought; goods of the points mall were exchanged for points. */
export function orderRows(line: ApplicationLine, kind: AfterSaleKind, orderType?: number): InfoRow[] {
  const isInPoints = checkIsPointsOrder(orderType);
  const price = (amount?: number) =>
    isInPoints || amount === undefined ? amount : `${formatMessage({id: 'common.unit$'})}${amount}`;
  return [
    {label: 'shop.info.order', isTitle: true},
    {label: 'shop.other.orderNum', extra: line.orderNo, isCopy: true},
    row('shop.other.name', line.productName),
    row('shop.other.category', line.category),
    row('shop.other.brand', line.brand),
    row('shop.other.unit', line.unit),
    row(isInPoints ? 'shop.num.exchange' : 'shop.num.purchase', line.purchaseCount),
    ...(kind === 'repair'
      ? []
      : [
          row(isInPoints ? 'shop.integral.need' : 'shop.purchase.price', price(line.purchasePrice)),
          row(isInPoints ? 'shop.integral.subtotal' : 'shop.purchase.amount', price(line.purchaseAmount)),
        ]),
  ];
}

/** What is asked for the goods. */
export const ASKED: Record<AfterSaleKind, (line: ApplicationLine) => InfoRow[]> = {
  refund: ({returnCount, refundAmount, returnReason}) => [
    {label: 'shop.receipt.refundInfo', isTitle: true},
    row('shop.num.retreat', returnCount),
    row('shop.receipt.refundAmount', `${formatMessage({id: 'common.unit$'})}${refundAmount ?? 0}`),
    row('shop.receipt.refundReason', returnReason),
  ],
  exchange: ({replaceCount, replaceReason}) => [
    {label: 'shop.info.replace', isTitle: true},
    row('shop.num.replace', replaceCount),
    row('shop.receipt.reason', replaceReason),
  ],
  repair: ({repairCount, repairReason}) => [
    {label: 'shop.maintain.info', isTitle: true},
    row('shop.maintain.num', repairCount),
    row('shop.maintain.reason', repairReason),
  ],
};
