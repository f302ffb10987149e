import {
  DELIVERY_TYPE_LOGISTICS,
  DELIVERY_TYPE_LOGISTICS_AND_SELF,
  DELIVERY_TYPE_NO_DELIVERY,
  DELIVERY_TYPE_SELF_PICKUP,
} from '@/services/order/constants';
import type {DeliveryTypeChoice} from '@/services/order/delivery';
import {formatMessage, type TextId} from '@/services/text';

const LABELS: Record<number, TextId | undefined> = {
  [DELIVERY_TYPE_LOGISTICS]: 'confirmOrder.logistics',
  [DELIVERY_TYPE_SELF_PICKUP]: 'confirmOrder.logistics2',
  [DELIVERY_TYPE_NO_DELIVERY]: 'confirmOrder.logistics3',
};

/** How goods of a delivery kind reach the buyer, also where he has the choice; nothing for an unknown kind. */
export function deliveryLabel(kind: number, choice?: DeliveryTypeChoice) {
  const open = choice?.Index === 1 ? 'confirmOrder.fetched' : 'confirmOrder.sent';
  const id = kind === DELIVERY_TYPE_LOGISTICS_AND_SELF ? open : LABELS[kind];
  return id && formatMessage({id});
}
