import {useRef} from 'react';
import {PublicApi} from '@/api';
import {dateFormat} from '@/services/dates';
import {type ListOptions, usePagedList} from '@/services/usePagedList';

/** The time that a month's records lie in; of the current month until now. */
export function monthRange(month: Date, now: Date) {
  const place = (date: Date) => date.getFullYear() * 12 + date.getMonth();
  const lastDay = new Date(month.getFullYear(), month.getMonth() + 1, 0);
  return {
    startTime: `${dateFormat(month, 'YYYY-MM')}-01 00:00:00`,
    // The gateway counts the whole last second of a month that is over.
    endTime: place(month) < place(now) ? `${dateFormat(lastDay, 'YYYY-MM-DD')} 24:00:00` : dateFormat(now),
  };
}

/**
 * What has moved the money of the user's e-account in a month, by default the current one. Another `Date` asks again,
 * also for the same month.
 */
export function useEAccountRecords(pageSize: number, {month, ...options}: ListOptions & {month?: Date} = {}) {
  // All pages of a list lie in the time that its first page was asked for.
  const range = useRef<ReturnType<typeof monthRange>>(undefined);
  return usePagedList(
    current => {
      const now = new Date();
      if (current === 1 || !range.current) range.current = monthRange(month ?? now, now);
      return PublicApi.getPayMobileEAccountAllInPayGetEAccountTradeRecord({
        current,
        pageSize,
        ...range.current,
      });
    },
    [month],
    {pageSize, ...options},
  );
}
