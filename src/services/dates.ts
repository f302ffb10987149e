import {gatewayNow} from './gatewayClock';
import {type Moment, toDate} from './moments';
import {formatMessage, joinTexts} from './text';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const FIELDS: [token: string, read: (date: Date) => number][] = [
  ['Y', date => date.getFullYear()],
  ['M', date => date.getMonth() + 1],
  ['D', date => date.getDate()],
  ['H', date => date.getHours()],
  ['m', date => date.getMinutes()],
  ['s', date => date.getSeconds()],
];

function write(moment: Moment | null | undefined, pattern: string, fields: typeof FIELDS): string {
  const date = toDate(moment);
  // No date at all: an empty text beats "NaN-NaN-NaN".
  if (Number.isNaN(date.getTime())) return '';
  const texts = new Map(fields.map(([token, read]) => [token, read(date)]));
  const used = new Set<string>();
  return pattern.replace(/([YMDHms])\1*/g, (run, token) => {
    const value = texts.get(token);
    if (value === undefined || used.has(token)) return run;
    used.add(token);
    return String(value).padStart(run.length, '0');
  });
}

/** A date by a pattern of Y, M, D, H, m and s, each replaced where it first stands. */
export const dateFormat = (moment: Moment | null | undefined, pattern = 'YYYY-MM-DD HH:mm:ss') =>
  write(moment, pattern, FIELDS);

/** The same with year, month and day only. */
export const dateFmt = (moment: Moment | null | undefined, pattern = 'YYYY-MM-DD') =>
  write(moment, pattern, FIELDS.slice(0, 3));

/** How long ago something was: "3分钟前", "昨天", from a year on the date. */
export function getDateDiff(text: string): string {
  const then = text ? toDate(text).getTime() : Number.NaN;
  if (Number.isNaN(then)) return text ?? '';
  const elapsed = Math.floor(Date.now() / SECOND) * SECOND - then;
  const [days, hours, minutes, seconds] = [DAY, HOUR, MINUTE, SECOND].map(unit => Math.trunc(elapsed / unit));
  const months = Math.trunc(days / 30);

  if (days <= 0 && hours > 0) return joinTexts(hours, formatMessage({id: 'common.xiaoshi'}));
  if (hours <= 0 && minutes > 0) return joinTexts(minutes, formatMessage({id: 'common.fenzhong'}));
  if (seconds <= 0) return formatMessage({id: 'common.ganggang'});
  if (seconds < 60) return joinTexts(seconds, formatMessage({id: 'common.miao'}));
  if (days === 1) return formatMessage({id: 'common.zuotian'});
  if (days === 2) return formatMessage({id: 'common.qiantian'});
  if (days < 7) return joinTexts(days, formatMessage({id: 'common.tian'}));
  if (days < 14) return formatMessage({id: 'common.yizhou'});
  if (days < 21) return formatMessage({id: 'common.erzhou'});
  if (days < 30) return formatMessage({id: 'common.sanzhou'});
  if (days < 360) return joinTexts(months, formatMessage({id: 'common.yue'}));
  return dateFmt(then);
}

/**
 * The time left as days, hours and minutes in a row, two digits each: "010203". From 100 days on the days take more,
 * so readers cut hours and minutes from the right.
 */
export function interval(end: Moment | null | undefined): string {
  const endTime = end ? toDate(end).getTime() : Number.NaN;
  const wholeSeconds = (time: number) => Math.floor(time / SECOND) * SECOND;
  const left = Math.max(0, wholeSeconds(endTime) - wholeSeconds(gatewayNow()) || 0);
  return [left / DAY, (left % DAY) / HOUR, (left % HOUR) / MINUTE]
    .map(part => String(Math.floor(part)).padStart(2, '0'))
    .join('');
}

/** Whole days from now to an end; negative once it has passed. */
export function getRemainingDays(end?: Moment | null): number {
  const left = end ? toDate(end).getTime() - gatewayNow() : 0;
  return Math.floor(left / DAY) || 0;
}
