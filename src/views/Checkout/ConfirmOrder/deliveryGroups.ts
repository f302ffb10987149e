import {deliveryKindOf} from '@/services/order/delivery';
import type {OrderLine} from '@/services/order/lines';

/** Goods of one vendor that reach the buyer in the same way. */
export type DeliveryGroup = {kind: number; lines: OrderLine[]; pictures: string[]};

const MOST_PICTURES = 4;

/** A vendor's goods by how they are delivered. All groups together show four pictures, no goods twice. */
export function deliveryGroupsOf(lines: OrderLine[]): DeliveryGroup[] {
  const kinds = [...new Set(lines.map(deliveryKindOf))].sort((one, other) => one - other);
  const shown = new Map<number | undefined, OrderLine>();
  for (const kind of kinds) {
    for (const line of lines.filter(line => deliveryKindOf(line) === kind)) {
      if (shown.size < MOST_PICTURES && !shown.has(line.commodityId)) shown.set(line.commodityId, line);
    }
  }
  return kinds.map(kind => {
    const group = lines.filter(line => deliveryKindOf(line) === kind);
    return {
      kind,
      lines: group,
      pictures: group
        .filter(line => shown.get(line.commodityId) === line)
        .map(line => line.commodityLogo ?? ''),
    };
  });
}
