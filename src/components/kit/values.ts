import {toDate} from '@/services/moments';

/** True for nothing, an empty list and a blank text; a number or a record is never empty. */
export function isEmpty(value: unknown): value is null | undefined | '' {
  if (value === null || value === undefined) return true;
  if (Array.isArray(value)) return value.length === 0;
  return typeof value === 'string' && value.trim() === '';
}

export const isFullUrl = (value: unknown): boolean =>
  !isEmpty(value) && String(value).toLowerCase().startsWith('http');

// biome-ignore lint/complexity/noBannedTypes: any function will do.
export const isFunc = (value: unknown): value is Function => typeof value === 'function';

export const objHasKey = (value: unknown): boolean =>
  !isEmpty(value) && Object.keys(value as object).length > 0;

export function selfOr<Value, Fallback = null>(
  value: Value,
  fallback: Fallback = null as Fallback,
): NonNullable<Value> | Fallback {
  if (Array.isArray(value)) return (value.length ? value : []) as NonNullable<Value>;
  return isEmpty(value) ? fallback : (value as NonNullable<Value>);
}

/** Warns the developer about a missing value, and says whether it did. */
export function emptyTip(value: unknown, message: string): boolean {
  const missing = isEmpty(value) || value === false;
  if (missing) console.warn(message);
  return missing;
}

/** Compares two texts, by default without regard to case. What is no text equals none. */
export function equals(text: string, other: unknown, ignoreCase = true): boolean {
  if (typeof other !== 'string') return false;
  return ignoreCase ? text.toLowerCase() === other.toLowerCase() : text === other;
}

/**
 * A local date as text: runs of "y", "M", "d", "h", "m", "s", "q" (quarter) and "S" (milliseconds) in the pattern
 * become numbers, each the first time it stands there. A text such as "2024-1-5" stays as it is.
 */
export function dateFormat(date: number | string | Date = Date.now(), pattern = 'yyyy-MM-dd'): string {
  if (typeof date === 'string' && /^\d{4}-\d{1,2}-\d{1,2}$/.test(date)) return date;
  const moment = toDate(date);
  if (Number.isNaN(moment.getTime())) return '';
  const numbers: [RegExp, number][] = [
    [/M+/, moment.getMonth() + 1],
    [/d+/, moment.getDate()],
    [/h+/, moment.getHours()],
    [/m+/, moment.getMinutes()],
    [/s+/, moment.getSeconds()],
    [/q+/, Math.floor(moment.getMonth() / 3) + 1],
    [/S/, moment.getMilliseconds()],
  ];
  return numbers.reduce(
    (text, [token, number]) =>
      text.replace(token, run => (run.length > 1 ? String(number).padStart(2, '0') : String(number))),
    pattern.replace(/y+/, run => String(moment.getFullYear()).slice(-run.length)),
  );
}
