import type {PurchaseOrder, PurchaseOrderProduct} from '@/api/types/order';
import {checkIsPointsOrder} from '@/services/afterSale/orderTypes';
import {type Money, writeMoney} from '@/services/money';
import {formatMessage, joinTexts} from '@/services/text';
import {timeText} from '../document';

/** The first goods of an order, without their attributes, which follow a "/". */
export const headLineOf = (goods: {productName?: string}[] | null | undefined) =>
  goods?.[0]?.productName?.split('/')[0];

/** "￥12.50", or "-" for a missing amount. An order of goods for points, by its `type`, costs "1250积分". */
export function priceText(amount: Money, orderType?: number) {
  if (amount === undefined || amount === null || amount === '') return '-';
  if (checkIsPointsOrder(orderType))
    return joinTexts(Number(amount), formatMessage({id: 'common.currency.points'}));
  return formatMessage({id: 'common.unit$'}) + writeMoney(amount);
}

/** The price of one piece: "￥12.50/台". Goods may have no unit. */
export const unitPriceText = (
  {price, unit}: Pick<PurchaseOrderProduct, 'price' | 'unit'>,
  orderType?: number,
) => priceText(price, orderType) + (unit ? `/${unit}` : '');

/** How long the order's marketing activity runs; empty without one. */
export const periodOf = ({
  actinityTimeStart,
  actinityTimeEnd,
}: Pick<PurchaseOrder, 'actinityTimeStart' | 'actinityTimeEnd'>) =>
  actinityTimeStart
    ? `${timeText(actinityTimeStart)} ${formatMessage({id: 'workbench.zhi'})} ${timeText(actinityTimeEnd)}`
    : '';
