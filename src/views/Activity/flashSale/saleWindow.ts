import {gatewayNow} from '@/services/gatewayClock';
import {type Moment, toDate} from '@/services/moments';

const DAY = 86_400;

/** `seconds` are those until the sale opens or closes. */
export type SaleState = {status: 'waiting' | 'open' | 'over'; seconds: number};

type Sale = {
  /** The times of day at which the sale opens and closes; their dates mean nothing. */
  opens: Moment;
  closes: Moment;
  /** When the activity ends for good. */
  ends?: Moment;
};

const secondOfDay = (date: Date) => date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds();

/** Where a daily flash sale stands at a moment. One that runs over midnight never opens. */
export function saleState({opens, closes, ends}: Sale, moment: Moment = gatewayNow()): SaleState {
  const now = toDate(moment);
  const [second, open, close] = [now, toDate(opens), toDate(closes)].map(secondOfDay);
  if (ends) {
    const end = toDate(ends);
    const isLastDay = end.toDateString() === now.toDateString();
    if (now > end || (isLastDay && second >= close)) return {status: 'over', seconds: 0};
  }
  if (open > second) return {status: 'waiting', seconds: open - second};
  if (close > second) return {status: 'open', seconds: close - second};
  // A second short of tomorrow's opening, but never nothing: a count of 0 would not run out.
  return {status: 'waiting', seconds: Math.max(1, DAY - (second - open) - 1)};
}
