import {dateFmt} from '@/services/dates';
import {formatMessage, joinTexts} from '@/services/text';

export type Period = {id: number; name: string; startDate: string; endDate: string};

const MONTH = 30 * 86_400_000;
const MONTHS = [
  [1, 'order.time.in1'],
  [3, 'order.time.in3'],
  [6, 'order.time.in6'],
] as const;
const YEARS = 6;

/** When an order was placed: in the last months, or in one of the years before this one. */
export function periodsAt(now: Date): Period[] {
  const months = MONTHS.map(([count, id]) => ({
    name: formatMessage({id}),
    startDate: dateFmt(now.getTime() - count * MONTH),
    endDate: dateFmt(now),
  }));
  const years = Array.from({length: YEARS}, (_, index) => {
    const year = now.getFullYear() - index - 1;
    return {
      name: joinTexts(year, formatMessage({id: 'order.time.year'})),
      startDate: `${year}-01-01`,
      endDate: `${year}-12-31`,
    };
  });
  return [...months, ...years].map((period, index) => ({id: index + 1, ...period}));
}
