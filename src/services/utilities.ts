import {formatMessage} from './text';

/** Whether another page follows this one. */
export function checkMore(page: number, pageSize: number, received: number, total: number | string): boolean {
  if (!received) return false;
  return received + (page - 1) * pageSize < Number(total);
}

/** Cuts a list into groups of the same size; the last one holds the rest. */
export function arrayGroupsByCount<Item>(list: Item[], size: number): Item[][] {
  const groups: Item[][] = [];
  for (let start = 0; start < list.length; start += size) groups.push(list.slice(start, start + size));
  return groups;
}

/** The elements by their value of one field; elements without that value are left out. */
export function arrayToMap<Item extends object>(list: Item[], field: keyof Item): Record<string, Item> {
  return Object.fromEntries(list.filter(item => item[field]).map(item => [String(item[field]), item]));
}

export function omit<Source extends object, Name extends keyof Source>(
  source: Source,
  names: Name[],
): Omit<Source, Name> {
  const entries = Object.entries(source).filter(([name]) => !names.includes(name as Name));
  return Object.fromEntries(entries) as Omit<Source, Name>;
}

/** True for nothing, for an empty text, list or record, and for whatever has no fields: numbers, dates. */
export function isEmpty(value: unknown): boolean {
  if (!value) return true;
  if ((value as {length?: number}).length !== undefined && Number((value as {length: number}).length) < 1)
    return true;
  return Object.keys(value as object).length === 0;
}

/** What a text spells as JSON, null when it is none. Other values come back unchanged. */
export function isJSONStr(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return null;
  }
}

/** Where a character stands for the second time, -1 when it does not. */
export function searchRepeatStr(text: string, character: string): number {
  const first = text.indexOf(character);
  return first < 0 ? -1 : text.indexOf(character, first + 1);
}

/** The last step of a workflow that has been carried out; 0 when none has. */
export function findLastIndexFlowState<Step extends object>(
  steps: Step[] | null | undefined,
  field: keyof Step = 'isExecute' as keyof Step,
): number {
  if (!Array.isArray(steps)) return 0;
  return Math.max(
    0,
    steps.reduce((last, step, index) => (step[field] ? index : last), 0),
  );
}

/** Every `name=value` in an address, and as `host` what stands before its "?". */
export function getUrlParams(url: string): Record<string, string> {
  const pairs = [...url.matchAll(/(\w+)=(\w+)/g)].map(([, name, value]) => [name, value]);
  return {...Object.fromEntries(pairs), host: url.includes('?') ? url.slice(0, url.indexOf('?')) : ''};
}

/** Nothing while a text is short enough, else the message that says how long it may be. */
export function limitByte(
  text: string,
  {maxByte, allowChineseTransform = true}: {maxByte: number; allowChineseTransform?: boolean},
): string {
  const chinese = allowChineseTransform ? (text.match(/[\u4e00-\u9fa5]/g) ?? []).length : 0;
  if (text.length + chinese <= maxByte) return '';
  return allowChineseTransform
    ? formatMessage({id: 'app.tooLongChinese', max: maxByte, half: maxByte / 2})
    : formatMessage({id: 'app.tooLong', max: maxByte});
}

/** The part of an address behind its last "/". */
export const splitFileName = (address?: string | null): string => address?.split('/').at(-1) ?? '';

export const isPictureFile = (name: string): boolean => /\.(jpe?g|png|bmp|gif|webp)$/i.test(name);

/** Each record of a list, or the one given, with more fields laid over it. */
export const pushAttribute = <Item extends object, Fields extends object>(
  items: Item | Item[],
  fields: Fields,
): (Item & Fields)[] => [items].flat().map(item => ({...(item as Item), ...fields}));
