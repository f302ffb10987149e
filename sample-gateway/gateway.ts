import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {URL} from 'node:url';
import {checkFields, readQuery} from './fields';
import {drawPage} from './pages';
import {drawPicture} from './pictures';
import {type MemberCall, Refusal, type World} from './route';
import {routes} from './routes';
import {logins} from './state/members';
import {uploads} from './state/uploads';

const SUCCESS = 1000;
const LOGIN_ENDED = 1101;
const UNKNOWN_ENDPOINT = 1404;
const DAY = 86_400;

/** What a test makes of the answers to one endpoint. Whatever it leaves out stays as it is. */
export type Staged = {
  /** The reply's data, or what to make of the ordinary data. */
  data?: unknown | ((ordinary: unknown) => unknown);
  /** With a code other than 1000 the endpoint refuses, and nothing is done. */
  code?: number;
  message?: string;
  /** Milliseconds before the answer. */
  delay?: number;
  /** HTTP status in place of 200. */
  status?: number;
  /** The whole body as it goes out, for answers that are no JSON. */
  body?: string;
  /** "never": the connection stays open without an answer; "cut": it breaks off. */
  silence?: 'never' | 'cut';
  /** How many calls are answered so; all of them unless said otherwise. */
  times?: number;
};

export type SentCall = {
  method: string;
  path: string;
  headers: IncomingMessage['headers'];
  given: Record<string, unknown>;
};

type Arrived = {endpoint: string; url: URL; raw: Buffer; headers: IncomingMessage['headers']};

export type Gateway = ReturnType<typeof createGateway>;

/** A gateway with sample data. Each one has its own state. */
export function createGateway({log = () => {}}: {log?: (line: string) => void} = {}) {
  let world: World = {log};
  let calls: SentCall[] = [];
  const staged = new Map<string, Staged>();
  const known = new Map(routes.map(route => [`${route.method} ${route.path}`, route]));

  function takeStaged(endpoint: string): Staged {
    const answer = staged.get(endpoint);
    if (answer?.times !== undefined && --answer.times <= 0) staged.delete(endpoint);
    return answer ?? {};
  }

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const {method = 'GET', headers} = request;
    const url = new URL(request.url ?? '/', `http://${headers.host ?? 'localhost'}`);
    allowBrowser(request, response);
    if (method === 'OPTIONS') return response.writeHead(204).end();
    if (method === 'GET' && /^\/(pictures|uploads)\//.test(url.pathname)) return sendPicture(url, response);
    const page = method === 'GET' && drawPage(url, {world});
    if (page) {
      response.writeHead(200, {'Content-Type': 'text/html; charset=utf-8'});
      return response.end(page);
    }

    const endpoint = `${method} ${url.pathname}`;
    const raw = await readBody(request);
    const stage = takeStaged(endpoint);
    const {delay = 0, status = 200, silence} = stage;
    const reply = answerCall({endpoint, url, raw, headers}, stage);
    const text = stage.body ?? JSON.stringify(reply);
    if (delay) await new Promise(resolve => setTimeout(resolve, delay));
    if (silence === 'never') return;
    if (silence === 'cut') return request.socket.destroy();
    response.writeHead(status, {'Content-Type': 'application/json; charset=utf-8'});
    // Pictures and pages are named by their path alone, also within texts; phone and browser need the whole address.
    response.end(text.replace(/"\/(?=pictures\/|uploads\/|pages\/)/g, `"${url.origin}/`));
  }

  function answerCall(arrived: Arrived, stage: Staged) {
    const reply = (code: number, message: string, data: unknown) => ({code, message, data, time: Date.now()});
    try {
      const {endpoint, url, raw, headers} = arrived;
      const [method, path] = endpoint.split(' ');
      const given = {...readQuery(url.searchParams), ...readJson(raw, headers['content-type'])};
      calls.push({method, path, headers, given});
      const code = stage.code ?? (stage.status === 200 ? undefined : stage.status) ?? SUCCESS;
      if (code !== SUCCESS) throw new Refusal(stage.message ?? '服务繁忙，请稍后再试', code);

      // A test may also play an endpoint that isn't there yet.
      const data = 'data' in stage && !known.has(endpoint) ? null : serve(arrived, given);
      const stagedData = typeof stage.data === 'function' ? stage.data(structuredClone(data)) : stage.data;
      return reply(SUCCESS, stage.message ?? '操作成功', 'data' in stage ? stagedData : data);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return reply(error.code, error.message, error.data);
    }
  }

  function serve({endpoint, raw, headers}: Arrived, given: Record<string, unknown>): unknown {
    const route = known.get(endpoint);
    if (!route) {
      log(`未知接口 ${endpoint}`);
      throw new Refusal(`网关没有此接口：${endpoint}`, UNKNOWN_ENDPOINT);
    }
    // Paying and signing services know nothing of the app's headers.
    if (!endpoint.includes('/sample/')) checkHeaders(headers);
    const token = headers.token as string | undefined;
    const member = token ? logins({world}).get(token) : undefined;
    if (route.needsLogin && !member) {
      throw new Refusal(token ? '登录已失效，请重新登录' : '请先登录', LOGIN_ENDED);
    }
    const shopId = Number(headers.shopid) || undefined;
    const call = {world, member, token, shopId, given, raw, contentType: headers['content-type'] ?? ''};
    return (
      route.answer(checkFields(route.fields, given, endpoint.startsWith('GET')), call as MemberCall) ?? null
    );
  }

  function sendPicture(url: URL, response: ServerResponse) {
    const path = decodeURIComponent(url.pathname);
    const stored = uploads({world}).get(path);
    const picture = stored ?? {type: 'image/svg+xml', bytes: drawPicture(path)};
    if (!picture.bytes) return response.writeHead(404).end();
    response.writeHead(200, {'Content-Type': picture.type, 'Cache-Control': `public, max-age=${DAY}`});
    response.end(picture.bytes);
  }

  const server = createServer((request, response) => {
    handle(request, response).catch(error => {
      log(`${request.method} ${request.url}: ${error?.stack ?? error}`);
      if (!response.headersSent) response.writeHead(500, {'Content-Type': 'application/json; charset=utf-8'});
      response.end(JSON.stringify({code: 500, message: '网关内部错误', data: null}));
    });
  });
  // A phone takes an idle connection to be open for ten seconds, and sends no writing call a second time.
  server.keepAliveTimeout = 60_000;

  return {
    /** Starts it, on a free port and for this machine alone unless told otherwise, and gives its address. */
    listen: (port = 0, host = '127.0.0.1') =>
      new Promise<string>((resolve, reject) => {
        server.once('error', reject);
        server.listen(port, host, () =>
          resolve(`http://localhost:${(server.address() as AddressInfo).port}`),
        );
      }),
    close: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
    /** Changes the answers to one endpoint: `answer('GET', '/manage/area/all', {delay: 500})`. */
    answer(method: 'GET' | 'POST', path: string, answer: Staged) {
      staged.set(`${method} ${path}`, {...answer});
    },
    /** The calls that came for a path, oldest first; without a path all of them. */
    sent: (path?: string) => calls.filter(call => !path || call.path === path),
    /** Back to the samples: no changed answers, nobody logged in, nothing saved. */
    reset() {
      world = {log};
      calls = [];
      staged.clear();
    },
    /** The state of this gateway, for what a feature keeps: `smsCodes(gateway)`. */
    get world() {
      return world;
    },
  };
}

/** The browser asks before every call with headers of its own whether it may send them. */
function allowBrowser(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('Access-Control-Max-Age', DAY);
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part);
  return Buffer.concat(parts);
}

/** The fields of a JSON body; a body that is a list stands under `list`. */
function readJson(raw: Buffer, contentType = ''): Record<string, unknown> {
  if (!raw.length || contentType.startsWith('multipart/')) return {};
  if (!contentType.startsWith('application/json'))
    throw new Refusal('请求头 Content-Type 应为 application/json');
  try {
    const body = JSON.parse(raw.toString());
    return Array.isArray(body) ? {list: body} : body;
  } catch {
    throw new Refusal('请求内容不是 JSON');
  }
}

/** Who is calling: the app (2) on a phone (4), on the platform's one site. */
const HEADERS: [name: string, values: string[]][] = [
  ['source', ['2']],
  ['environment', ['4']],
  ['site', ['1']],
  ['accept-language', ['zh', 'en', 'ko']],
];

function checkHeaders(headers: IncomingMessage['headers']) {
  for (const [name, values] of HEADERS) {
    if (!values.includes(String(headers[name])))
      throw new Refusal(`请求头 ${name} 应为 ${values.join(' 或 ')}`);
  }
}
