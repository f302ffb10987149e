import type {RfqLine} from '../routes';

/** As many as may be asked for. Goods without a known stock have no upper bound. */
export const boundsOf = ({minOrder, stockCount}: RfqLine) => ({
  min: minOrder || 1,
  max: stockCount ?? Number.POSITIVE_INFINITY,
});

/** What was typed, within the bounds; the count from before when it is no number. */
export function countOf(typed: number | string, line: RfqLine): number {
  const {min, max} = boundsOf(line);
  const count = Number.parseFloat(String(typed));
  return Number.isNaN(count) ? line.purchaseCount : Math.max(min, Math.min(count, max));
}
