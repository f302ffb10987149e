import type {RecordsQuery} from '@/api/types/afterSale';
import type {ListQuery} from '@/components/FilteredList';
import {dateOption, type Period} from '@/components/FilterModal';
import {dateFormat} from '@/services/dates';

export const PAGE_SIZE = 8;

const digits = (status?: string | number) => (status ? String(status) : '');

/** What the gateway is asked, by what is typed and chosen in the list. It wants all fields, also the empty ones. */
export function recordsQuery({current, keyword, chosen}: ListQuery): RecordsQuery {
  const [startTime, endTime] = chosen.period
    ? dateOption(chosen.period as Period).range.map(moment => dateFormat(moment, 'YYYY-MM-DD HH:mm:ss'))
    : ['', ''];
  return {
    keyword,
    startTime,
    endTime,
    innerStatus: digits(chosen.inner),
    outerStatus: digits(chosen.outer),
    current: String(current),
    pageSize: String(PAGE_SIZE),
  };
}
