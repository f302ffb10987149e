import {formatMessage, type TextId} from '@/services/text';

const DAY = 86_400_000;
const MONTH_LENGTHS = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

/** Now, so many days later. */
export const calculateTime = (days: number) => new Date(Date.now() + days * DAY);

/** An earlier date. A day that its month lacks goes over into the next month: 31 March less a month is 3 March. */
export function subtractDate(
  date: Date,
  count: number,
  unit: 'days' | 'month' | 'year' | (string & {}),
): Date {
  const earlier = new Date(date);
  if (unit === 'days') earlier.setDate(earlier.getDate() - count);
  if (unit === 'month') earlier.setMonth(earlier.getMonth() - count);
  if (unit === 'year') earlier.setFullYear(earlier.getFullYear() - count);
  return earlier;
}

export const isLeapYear = (year: number) => (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

/** The day of the year, from 1; with a second date, how many days of the year lie between them. */
export function getDays(date: Date, other?: Date): number {
  const lengths = MONTH_LENGTHS.slice(0, date.getMonth());
  if (lengths.length > 1 && isLeapYear(date.getFullYear())) lengths[1] = 29;
  const day = lengths.reduce((sum, length) => sum + length, date.getDate());
  return other ? day - getDays(other) : day;
}

export type DateRange = [start: Date, end: Date];

export type DateOption = {name: TextId; value: string; range: DateRange};

const until = (count: number, unit: 'month' | 'year') => (now: Date) =>
  [subtractDate(now, count, unit), now] as DateRange;

const wholeYear = (now: Date): DateRange => [
  new Date(now.getFullYear(), 0, 1),
  new Date(now.getFullYear(), 11, 31, 23, 59, 59, 59),
];

const GROUP = 'components.filterModal.statusFilterModal.dataGroup';

const periods = {
  last1month: until(1, 'month'),
  last3month: until(3, 'month'),
  last6month: until(6, 'month'),
  thisYear: wholeYear,
  last1year: until(1, 'year'),
  last2year: until(2, 'year'),
};

export type Period = keyof typeof periods;

/** The periods to choose from, with their names as they read now. */
export const periodOptions = () =>
  (Object.keys(periods) as Period[]).map(value => ({
    value,
    name: formatMessage({id: `${GROUP}.${value}`}),
  }));

/** A period as it lies at this moment. */
export const dateOption = (value: Period): DateOption => ({
  value,
  name: `${GROUP}.${value}` as TextId,
  range: periods[value](new Date()),
});
