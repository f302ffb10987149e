import type {AssetTradeRecord} from '@/api/types/account';
import {toDate} from '@/services/moments';
import {monthName} from '../monthName';

/** A record in its list. The first of each month has the month's name above it. */
export type ListedRecord = {record: AssetTradeRecord; month?: string; isLast: boolean};

export function byMonth(records: AssetTradeRecord[]): ListedRecord[] {
  const months = records.map(({tradeTime}) => monthName(tradeTime));
  return records.map((record, index) => ({
    record,
    month: months[index] === months[index - 1] ? undefined : months[index],
    isLast: months[index] !== months[index + 1],
  }));
}

/** The year that ends with a day, that day included. */
export function yearUntil(day: Date | number | string) {
  const date = toDate(day);
  const [year, month, dayOfMonth] = [date.getFullYear(), date.getMonth(), date.getDate()];
  return {
    startTime: new Date(year - 1, month, dayOfMonth).getTime(),
    endTime: new Date(year, month, dayOfMonth, 23, 59, 59).getTime(),
  };
}
