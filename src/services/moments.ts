/** A moment as the gateway and the pages write it. */
export type Moment = Date | number | string;

/** Year, month, day, and perhaps a time, without a zone. */
const LOCAL_TIME = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[T ](\d{1,2}):(\d{1,2})(?::(\d{1,2})(?:\.\d+)?)?)?$/;

/** Reads a moment; a text without a zone means local time. None at all is no date, where the engine reads null as 1970. */
export function toDate(moment: Moment | null | undefined): Date {
  if (typeof moment !== 'string') return new Date(moment ?? Number.NaN);
  if (/^\d{11,}$/.test(moment)) return new Date(Number(moment));
  const local = LOCAL_TIME.exec(moment);
  // The phone's engine reads nothing but the strictest form: with a zone, and a colon in it.
  if (!local) return new Date(moment.replace(/([+-]\d\d)(\d\d)$/, '$1:$2'));
  const [year, month, day, hour, minute, second] = local.slice(1).map(part => Number(part ?? 0));
  return new Date(year, month - 1, day, hour, minute, second);
}
