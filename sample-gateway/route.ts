import type {Member} from './data/members';

/** The fields that a call must carry. A "?" behind the kind: it may be left out. */
export type Fields = Record<string, Kind | `${Kind}?`>;
export type Kind = keyof Values;

/** What a handler is given for a field of each kind. */
type Values = {
  text: string;
  number: number;
  /** A number, or its digits as text. */
  id: number;
  /** A list of ids. In a query also one text with commas. */
  ids: number[];
  flag: boolean;
  list: Record<string, unknown>[];
  record: Record<string, unknown>;
  /** Anything at all, as long as it is there. */
  any: unknown;
};

type Value<K> = K extends `${infer Plain extends Kind}?`
  ? Values[Plain] | undefined
  : K extends Kind
    ? Values[K]
    : never;
export type Given<F extends Fields> = {[Name in keyof F]: Value<F[Name]>};

/** One run of a gateway, from its start or reset to the next. */
export type World = {log(line: string): void};

/** A call, or the gateway itself: whatever stands in a world. */
export type In = {world: World};

/** What a handler may know of a call beside its fields. */
export type Call = In & {
  member?: Member;
  token?: string;
  /** The `shopId` header: the mall that the app stands in. */
  shopId?: number;
  /** The whole query or body, also what no field names. */
  given: Record<string, unknown>;
  /** The body as it came, for uploads. */
  raw: Buffer;
  contentType: string;
};
export type MemberCall = Call & {member: Member; token: string};

export type Route = {
  method: 'GET' | 'POST';
  path: string;
  fields: Fields;
  needsLogin: boolean;
  answer(fields: Given<Fields>, call: MemberCall): unknown;
};

type Line<C> = <const F extends Fields>(
  path: string,
  fields: F,
  answer: (fields: Given<F>, call: C) => unknown,
) => Route;

function line<C>(method: Route['method'], needsLogin: boolean): Line<C> {
  return (path, fields, answer) => ({
    method,
    path,
    fields,
    needsLogin,
    answer: answer as unknown as Route['answer'],
  });
}

/** One endpoint each: its path, the fields it needs, and what it answers as `data`. */
export const get = line<Call>('GET', false);
export const post = line<Call>('POST', false);
/** The same for endpoints that only a logged-in member may call. */
export const memberGet = line<MemberCall>('GET', true);
export const memberPost = line<MemberCall>('POST', true);

/** Thrown by a handler that refuses a call; the message is for the user, `data` goes with it in the reply. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 1001,
    readonly data: unknown = null,
  ) {
    super(message);
  }
}

/**
 * State that lives until the gateway starts anew: `const carts = kept(() => new Map())`, then `carts(call)`.
 * Each gateway has its own, made from the samples when first asked for.
 */
export function kept<State>(samples: () => State): (place: In) => State {
  const states = new WeakMap<object, State>();
  return ({world}) => {
    if (!states.has(world)) states.set(world, samples());
    return states.get(world)!;
  };
}

/** One page of a list, as the app asks for it with `current` and `pageSize`. */
export function page<Row>(rows: Row[], {current = 1, pageSize = 10}: {current?: number; pageSize?: number}) {
  return {data: rows.slice((current - 1) * pageSize, current * pageSize), totalCount: rows.length};
}
