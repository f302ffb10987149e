import {type ApiReply, type CallOptions, request} from '@/services/request';

/** A record whose fields nobody has described yet. */
export type PlainRecord = Record<string, unknown>;

/** For endpoints that take no query or body. An empty record does no harm. */
export type NoArgument = Record<string, never>;

/** The query or body may be left out when every field of it may. */
type Call<Argument> = NoArgument extends Argument
  ? [argument?: Argument, options?: CallOptions]
  : [argument: Argument, options?: CallOptions];

export type Endpoint<Argument, Data> = (...call: Call<Argument>) => Promise<ApiReply<Data>>;

/** Makes the function of a GET endpoint. Its first argument becomes the query. */
export function get<Query extends PlainRecord = PlainRecord, Data = PlainRecord>(
  path: string,
): Endpoint<Query, Data> {
  return (...[params, options]) => request<Data>(path, {params, method: 'GET', ctlType: 'none', ...options});
}

/** Makes the function of a POST endpoint. Its first argument becomes the JSON body. */
export function post<Body = PlainRecord, Data = PlainRecord>(path: string): Endpoint<Body, Data> {
  return (...[data, options]) => request<Data>(path, {data, method: 'POST', ctlType: 'message', ...options});
}
