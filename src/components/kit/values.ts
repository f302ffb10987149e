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
