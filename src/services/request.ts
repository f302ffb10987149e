import {BACK_GATEWAY, LANGUAGE} from '@/settings';
import {ENVIRONMENT} from './constants';
import {followGateway} from './gatewayClock';
import {getAsyncStorage, TOKEN} from './storage';
import {formatMessage} from './text';

export const CODE_SUCCESS = 1000;
export const CODE_LOGIN_ENDED = 1101;

/** What the gateway answers to every call. */
export type ApiReply<Data = unknown> = {
  code: number;
  message: string;
  data: Data;
  /** The gateway's own time, in milliseconds, where it tells it. */
  time?: number;
};

/** An answer that no single call has brought: it was kept here, or put together from several. */
export const successWith = <Data>(data: Data): ApiReply<Data> => ({code: CODE_SUCCESS, message: '', data});

/** What a page may say of a call beside its query or body. */
export type CallOptions = {
  /** False keeps this layer silent; the page reads `code` itself. */
  showError?: boolean;
  /** Milliseconds until the call is given up, 30,000 unless said otherwise. */
  timeout?: number;
  /** Laid over the standard headers, for example another `shopId`. */
  headers?: Record<string, string | number | undefined>;
  useCache?: boolean;
};

export type RequestOptions = CallOptions & {
  method?: string;
  /** The query of a reading call. */
  params?: object;
  /** The body of a writing call. */
  data?: unknown;
  ctlType?: 'none' | 'message';
  /** The body is a multipart form and goes out unchanged. */
  isUpload?: boolean;
};

/** Whether a call failed because the login has ended. The login page lies above the caller then. */
export const hasEndedLogin = (failure: unknown) => (failure as ApiReply | null)?.code === CODE_LOGIN_ENDED;

/** The gateway's words for what went wrong. A success that lacks what was asked for has none: its own say "done". */
export const refusalOf = ({code, message}: Pick<ApiReply, 'code' | 'message'>) =>
  code === CODE_SUCCESS ? '' : message;

/** How a call fails when no answer came. */
export type ConnectionFailure = {status: 3000; errorMsg: string};

/** What this layer has to be told by the app: it knows no store, page or toast itself. */
type Surroundings = {
  /** The shop that calls are made for, read at every call. */
  shopId(): number | string | null | undefined;
  onLoginEnded(): void;
  tell(message: string): void;
  /** Names the page on screen, once there is one. */
  place?(): string | undefined;
};

let surroundings: Surroundings = {shopId: () => undefined, onLoginEnded: () => {}, tell: () => {}};

export function connectRequest(next: Surroundings) {
  surroundings = next;
}

const FIXED_HEADERS = {'Content-Type': 'application/json', source: 2, environment: ENVIRONMENT.APP, site: 1};
const ACCEPT_LANGUAGE: Record<string, string> = {'zh-CN': 'zh', 'en-US': 'en', 'ko-KR': 'ko'};
const SECRET_FIELD = /token|password|psw|pwd|paycode|cipher/i;

/** A copy for the console without what only the buyer and the gateway may know. */
function withoutSecrets(value: unknown): unknown {
  return JSON.parse(
    JSON.stringify(value ?? null, (key, field) => (SECRET_FIELD.test(key) && field ? '***' : field)),
  );
}

/** A token that the phone can no longer decrypt counts as none: the next login replaces it. */
const storedToken = () => getAsyncStorage(TOKEN).catch(() => null);

export const hasLogin = async () => Boolean(await storedToken());

/** Some services write the code as a text. What has none comes from something between us and the gateway. */
function readReply<Data>(body: ApiReply<Data> | null): ApiReply<Data> {
  const code = Number(body?.code ?? Number.NaN);
  if (!body || Number.isNaN(code)) throw new SyntaxError('The answer is no reply');
  leaveOutNulls(body.data);
  return {...body, code};
}

/**
 * What a service doesn't know it leaves out or sends as null. Pages get it as undefined either way, so that their
 * defaults take its place. Entries of a list stay.
 */
function leaveOutNulls(value: unknown) {
  if (Array.isArray(value)) value.forEach(leaveOutNulls);
  else if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name in record) {
      if (record[name] === null) record[name] = undefined;
      else leaveOutNulls(record[name]);
    }
  }
}

/** What is posted only because the question is long: lists of goods above all. */
const POSTED_QUESTION = /\/(get|find|search)\w*$/;

/** One exchange with the gateway, under its rules for shops, logins and refusals. */
export async function request<Data = unknown>(
  path: string,
  options: RequestOptions,
): Promise<ApiReply<Data>> {
  const isReading = options.method !== 'POST';
  const place = surroundings.place?.();
  const isQuestion = (isReading && !options.isUpload) || POSTED_QUESTION.test(path);
  const hasGone = () => place !== undefined && place !== surroundings.place?.();
  const tell = (message: string) => {
    // Who has left the page doesn't miss what it could not ask for.
    if (isQuestion && hasGone()) return;
    if (options.showError !== false) surroundings.tell(message);
  };
  const token = await storedToken();
  const shopId = surroundings.shopId();
  options.headers = {
    ...FIXED_HEADERS,
    ...(token ? {token: String(token)} : {}),
    ...(shopId ? {shopId} : {}),
    ...options.headers,
  };

  let reply: ApiReply<Data>;
  try {
    reply = readReply(await requestFetch<ApiReply<Data>>(BACK_GATEWAY + path, options));
  } catch (failure) {
    tell(failureText(failure));
    throw failure;
  }

  followGateway(reply.time);
  if (reply.code === CODE_LOGIN_ENDED) {
    // A late answer to an older login leaves the one that has followed it alone.
    if ((await storedToken()) !== token) throw reply;
    // A guest who has gone on is not held up: at most he hears that what he wanted done was not.
    if (token || !hasGone()) surroundings.onLoginEnded();
    else if (reply.message) tell(reply.message);
    throw reply;
  }
  // A refused writing call is the page's to tell: it knows what the buyer was doing.
  if (isReading && reply.code !== CODE_SUCCESS && reply.message && options.showError !== false) {
    tell(reply.message);
    console.error(path, withoutSecrets(options), withoutSecrets(reply));
  }
  return reply;
}

/** Fails a call that could not even set out, as any lost connection. */
export function failAsUnconnected({showError}: CallOptions = {}): never {
  const failure = connectionFailure();
  if (showError !== false) surroundings.tell(failureText(failure));
  throw failure;
}

/** What a failed call says to the buyer. */
export function failureText(failure: unknown): string {
  const {errorMsg, message} = (failure ?? {}) as {errorMsg?: string; message?: string};
  const text = errorMsg || (failure instanceof SyntaxError ? '' : message);
  return text || formatMessage({id: 'components.networkRetry.tips.1'});
}

/** The HTTP side of an exchange: query, body, language, time limit and status. */
export function requestFetch<Body>(url: string, options: RequestOptions): Promise<Body> {
  if (!url) throw new Error('not url for fetch');
  return exchange(url, options);
}

async function exchange<Body>(url: string, options: RequestOptions): Promise<Body> {
  const {params, data, isUpload = false, timeout = 30_000} = options;
  const headers = new Headers();
  const given = {'Content-Type': 'application/json', ...options.headers};
  for (const [name, value] of Object.entries(given)) {
    if (value !== undefined) headers.set(name, String(value));
  }
  // The form names its own boundary.
  if (isUpload) headers.delete('Content-Type');
  headers.set('Accept-Language', ACCEPT_LANGUAGE[LANGUAGE] ?? 'zh');

  const aborter = new AbortController();
  const limit = setTimeout(() => aborter.abort(), timeout);
  try {
    const answer = await fetch(params ? `${url}?${queryString(params)}` : url, {
      method: (options.method ?? 'get').toUpperCase(),
      headers,
      body: data ? ((isUpload ? data : JSON.stringify(data)) as BodyInit) : undefined,
      signal: aborter.signal,
    }).catch(() => {
      throw connectionFailure();
    });
    if (answer.status !== 200 && answer.status !== 500) throw new Error(`error status is ${answer.status}`);
    const text = await answer.text().catch(() => {
      throw connectionFailure();
    });
    const body = JSON.parse(text);
    if (answer.status === 500) throw body;
    return body;
  } finally {
    clearTimeout(limit);
  }
}

const connectionFailure = (): ConnectionFailure => ({
  status: 3000,
  errorMsg: LANGUAGE === 'zh-CN' ? '网络超时' : formatMessage({id: 'components.networkRetry.tips.1'}),
});

/** Form encoding; lists and records are written with bracketed names: `ids[0]=1&area[city]=2`. */
export function queryString(params: object): string {
  const pairs: string[] = [];
  const add = (name: string, value: unknown) => {
    if (value === undefined || value === null) return;
    if (value instanceof Date) add(name, value.toISOString());
    else if (typeof value === 'object') {
      for (const [key, entry] of Object.entries(value)) add(`${name}[${key}]`, entry);
    } else pairs.push(`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  };
  for (const [name, value] of Object.entries(params)) add(name, value);
  return pairs.join('&');
}
