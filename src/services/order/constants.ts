import type {TextId} from '@/services/text';

/** Kinds of prices; they choose the product page and the road through checkout. */
export const PRICE_TYPE_SPOT = 1;
export const PRICE_TYPE_CONSULTING = 2;
export const PRICE_TYPE_INTEGRAL = 3;
export const PRICE_TYPE_GIFT = 4;

export const DELIVERY_TYPE_LOGISTICS = 1;
export const DELIVERY_TYPE_SELF_PICKUP = 2;
export const DELIVERY_TYPE_NO_DELIVERY = 3;
/** Logistics or self pickup, at the buyer's choice. */
export const DELIVERY_TYPE_LOGISTICS_AND_SELF = 4;
export type DeliveryType = 1 | 2 | 3 | 4;

/** Who bears the carriage. */
export const CARRIAGE_TYPE_SELLER = 1;
export const CARRIAGE_TYPE_BUYER = 2;

export const PAY_WAY_ON_LINE = 1;
export const PAY_WAY_OFFLINE = 2;
export const PAY_WAY_CREDIT = 3;
/** Cash on delivery. */
export const PAY_WAY_COD = 4;

export const DELIVERY_TYPE_TEXT: Record<DeliveryType, TextId> = {
  [DELIVERY_TYPE_LOGISTICS]: 'shop.way.logistics',
  [DELIVERY_TYPE_SELF_PICKUP]: 'shop.way.bring',
  [DELIVERY_TYPE_NO_DELIVERY]: 'shop.way.no',
  [DELIVERY_TYPE_LOGISTICS_AND_SELF]: 'shop.way.logisticsAndbring',
};

/** How goods go back to the seller in a return or an exchange. */
export const DELIVERY_TYPE_TEXT_2: Record<Exclude<DeliveryType, 4>, TextId> = {
  1: 'shop.way.own',
  2: 'shop.way.call',
  3: 'shop.way.no',
};

/** Kinds of purchase by the order's `type`. */
export const ORDER_TYPE: Record<number, TextId | undefined> = {
  1: 'workbench.purchaseOrder.common.auditDetail.orderType.1',
  2: 'workbench.purchaseOrder.common.auditDetail.orderType.2',
  3: 'workbench.purchaseOrder.common.auditDetail.orderType.3',
  4: 'workbench.purchaseOrder.common.auditDetail.orderType.4',
  5: 'workbench.purchaseOrder.common.auditDetail.orderType.5',
  6: 'workbench.purchaseOrder.common.auditDetail.orderType.6',
  7: 'workbench.purchaseOrder.common.auditDetail.orderType.7',
  8: 'workbench.purchaseOrder.common.auditDetail.orderType.8',
};
