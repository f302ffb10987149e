import type {PurchaseOrder} from '@/api/types/order';
import {checkIsPointsOrder} from '@/services/afterSale/orderTypes';
import {type Money, writeMoney} from '@/services/money';
import {formatMessage, joinTexts} from '@/services/text';
import {timeText} from '../document';

/** The first goods of an order, without their attributes, which follow a "/". */
export const headLineOf = (goods: {productName?: string}[] | null | undefined) =>
  goods?.[0]?.productName?.split('/')[0];

/** "￥12.50"; of a missing amount only the sign. An order of goods for points, by its `type`, costs "1250积分". */
export function priceText(amount: Money, orderType?: number) {
  const isMissing = amount === undefined || amount === null || amount === '';
  if (checkIsPointsOrder(orderType))
    return joinTexts(isMissing ? '' : Number(amount), formatMessage({id: 'common.currency.points'}));
  return formatMessage({id: 'common.unit$'}) + (isMissing ? '' : writeMoney(amount));
}

/** How long the order's marketing activity runs; empty without one. */
export const periodOf = ({
  actinityTimeStart,
  actinityTimeEnd,
}: Pick<PurchaseOrder, 'actinityTimeStart' | 'actinityTimeEnd'>) =>
  actinityTimeStart
    ? `${timeText(actinityTimeStart)} ${formatMessage({id: 'workbench.zhi'})} ${timeText(actinityTimeEnd)}`
    : '';
