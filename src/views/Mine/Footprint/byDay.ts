import type {BrowseRecord} from '@/api/types/commodity';
import {dateFormat} from '@/services/dates';

/** A record, and above the first one of a day its date. */
export type DayRow = {id: number; record: BrowseRecord; day?: string};

/** The records with those of one day together, in the order in which the days come. */
export function byDay(records: BrowseRecord[]): DayRow[] {
  const days = new Map<string, BrowseRecord[]>();
  for (const record of records) {
    const day = dateFormat(record.createTime, 'MM-DD');
    days.set(day, [...(days.get(day) ?? []), record]);
  }
  return [...days].flatMap(([day, rows]) =>
    rows.map((record, index) => ({id: record.id, record, day: index ? undefined : day})),
  );
}
