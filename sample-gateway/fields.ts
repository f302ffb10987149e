import type {URLSearchParams} from 'node:url';
import {type Fields, type Kind, Refusal} from './route';

const KIND_NAMES: Record<Kind, string> = {
  text: '文本',
  number: '数字',
  id: '编号',
  ids: '编号列表',
  flag: '布尔值',
  list: '列表',
  record: '对象',
  any: '值',
};

/** Reads the fields that an endpoint needs, or refuses the call by the name of the first one that is wrong. */
export function checkFields(fields: Fields, given: Record<string, unknown>, fromQuery: boolean) {
  const read: Record<string, unknown> = {};
  for (const [name, wanted] of Object.entries(fields)) {
    const kind = wanted.replace('?', '') as Kind;
    const value = given[name];
    if (value === undefined || value === null || value === '') {
      if (wanted.endsWith('?')) continue;
      // A form with an empty field is for whoever fills it in to read.
      throw new Refusal(value === '' && !fromQuery ? '请将信息填写完整' : `缺少参数 ${name}`);
    }
    read[name] = fromQuery ? fromText(kind, value) : fromJson(kind, value);
    if (read[name] === undefined) throw new Refusal(`参数 ${name} 应为${KIND_NAMES[kind]}`);
  }
  return read;
}

const isDigits = (value: unknown) => /^\d+$/.test(String(value));

function ids(value: unknown): number[] | undefined {
  return Array.isArray(value) && value.every(isDigits) ? value.map(Number) : undefined;
}

function fromJson(kind: Kind, value: unknown): unknown {
  const isRecord = typeof value === 'object' && !Array.isArray(value);
  const fits: Record<Kind, boolean> = {
    text: typeof value === 'string',
    number: typeof value === 'number',
    id: isDigits(value),
    ids: ids(value) !== undefined,
    flag: typeof value === 'boolean',
    list: Array.isArray(value),
    record: isRecord,
    any: true,
  };
  if (!fits[kind]) return undefined;
  if (kind === 'id') return Number(value);
  return kind === 'ids' ? ids(value) : value;
}

/** A query knows texts only, so numbers and flags are read from what they spell. */
function fromText(kind: Kind, value: unknown): unknown {
  if (kind === 'ids') return ids(typeof value === 'string' ? value.split(',') : value);
  if (kind === 'list' || kind === 'record' || kind === 'any') return fromJson(kind, value);
  if (typeof value !== 'string') return undefined;
  if (kind === 'text') return value;
  if (kind === 'flag') return value === 'true' ? true : value === 'false' ? false : undefined;
  if (kind === 'id') return isDigits(value) ? Number(value) : undefined;
  return Number.isNaN(Number(value)) ? undefined : Number(value);
}

/** Reads `ids[0]=1&area[city]=2` back into lists and records. */
export function readQuery(search: URLSearchParams): Record<string, unknown> {
  const query: Record<string, unknown> = {};
  for (const [name, value] of search) {
    const [first, ...inner] = name.replaceAll(']', '').split('[');
    let place = query;
    let key = first;
    for (const next of inner) {
      place[key] ??= isDigits(next) ? [] : {};
      place = place[key] as Record<string, unknown>;
      key = next;
    }
    place[key] = value;
  }
  return query;
}
