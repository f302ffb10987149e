import {secretStore} from '@/platform/secretStore';
import {gatewayNow} from './gatewayClock';
import {connectRequest, queryString, type RequestOptions, request} from './request';
import {setAsyncStorage, TOKEN} from './storage';

const onLoginEnded = jest.fn();
const tell = jest.fn();
const fetchMock = jest.fn();

function answers(body: unknown, status = 200) {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  fetchMock.mockResolvedValue({status, text: async () => text});
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  global.fetch = fetchMock;
  connectRequest({shopId: () => 88, onLoginEnded, tell});
  await setAsyncStorage(TOKEN, 'secret-token');
});

test('a call carries the login, the shop, the language and the caller’s own headers', async () => {
  answers({code: 1000, message: 'ok', data: 1});
  const query = {ids: [7, 8], name: '茶 叶', none: undefined, area: {city: 1}};
  await request('/search/list', {method: 'GET', params: query, headers: {type: 2, shopId: 99}});

  const [url, {method, headers}] = fetchMock.mock.calls[0];
  expect(url).toMatch(
    /\/search\/list\?ids%5B0%5D=7&ids%5B1%5D=8&name=%E8%8C%B6%20%E5%8F%B6&area%5Bcity%5D=1$/,
  );
  expect(method).toBe('GET');
  const sent = Object.fromEntries(headers.entries());
  expect(sent).toMatchObject({token: 'secret-token', shopid: '99', type: '2', source: '2', environment: '4'});
  expect(sent).toMatchObject({site: '1', 'accept-language': 'zh', 'content-type': 'application/json'});
  expect(tell).not.toHaveBeenCalled();
});

test('a field that comes as null counts as left out, so that defaults take its place', async () => {
  answers({code: 1000, message: '', data: {list: [{name: null, count: 0}], shop: {tags: null}}});
  const {data} = await request('/search/list', {method: 'GET'});
  expect(data).toStrictEqual({list: [{name: undefined, count: 0}], shop: {tags: undefined}});
});

test('the gateway’s clock counts, whatever the phone’s says', async () => {
  const anHourAhead = Date.now() + 3_600_000;
  answers({code: 1000, message: '', data: null, time: anHourAhead});
  await request('/group', {method: 'GET'});
  answers({code: 1000, message: '', data: null, time: '2027-01-01'});
  await request('/group', {method: 'GET'});
  expect(gatewayNow()).toBeGreaterThanOrEqual(anHourAhead);
});

const refused = {code: 1002, message: '库存不足', data: null};

test.each<[string, RequestOptions, number]>([
  ['a refused reading call is told', {method: 'GET'}, 1],
  ['a refused upload is told', {method: 'post', data: {}, isUpload: true}, 1],
  ['a refused writing call is the page’s to tell', {method: 'POST', data: {}}, 0],
  ['a silent call is not told', {method: 'GET', showError: false}, 0],
])('%s', async (_, options, told) => {
  answers(refused);
  await expect(request('/order', options)).resolves.toEqual(refused);
  expect(tell).toHaveBeenCalledTimes(told);
});

test('no token or password reaches the console', async () => {
  answers({...refused, data: {token: 'new-token'}});
  await request('/login', {method: 'GET', params: {password: 'hidden-word'}});
  expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toMatch(
    /secret-token|new-token|hidden-word/,
  );
});

test('a code that comes as a text is a code', async () => {
  answers({code: '1000', message: '操作成功', data: []});
  await expect(request('/order', {method: 'GET'})).resolves.toMatchObject({code: 1000});
  expect(tell).not.toHaveBeenCalled();
});

test('a login that the phone can no longer read stops no call', async () => {
  jest.spyOn(secretStore, 'getItem').mockRejectedValueOnce(new Error('decrypt'));
  answers({code: 1000, message: '', data: 1});
  await expect(request('/login', {method: 'POST', data: {}})).resolves.toMatchObject({data: 1});
});

test('an ended login leads to the login page, also for a silent call', async () => {
  const ended = {code: 1101, message: '请登录', data: null};
  answers(ended);
  await expect(request('/order', {method: 'GET', showError: false})).rejects.toEqual(ended);
  expect(onLoginEnded).toHaveBeenCalledTimes(1);
  expect(tell).not.toHaveBeenCalled();
});

test('a late answer to an older login does not end the new one', async () => {
  fetchMock.mockImplementation(async () => {
    await setAsyncStorage(TOKEN, 'new-token');
    return {status: 200, text: async () => JSON.stringify({code: 1101, message: '', data: null})};
  });
  await expect(request('/order', {method: 'GET'})).rejects.toMatchObject({code: 1101});
  expect(onLoginEnded).not.toHaveBeenCalled();
});

test.each([
  ['a guest is left in peace', '', 'GET', 0, []],
  ['a guest hears that nothing was done', '', 'POST', 0, [['请登录']]],
  ['a member is sent to the login', 'secret-token', 'GET', 1, []],
])('who has gone on when a late answer asks for a login: %s', async (_, token, method, logins, told) => {
  await setAsyncStorage(TOKEN, token);
  let place = 'MyIntegral';
  connectRequest({shopId: () => 88, onLoginEnded, tell, place: () => place});
  fetchMock.mockImplementation(async () => {
    place = 'Home';
    return {status: 200, text: async () => JSON.stringify({code: 1101, message: '请登录', data: null})};
  });
  await expect(request('/points', {method})).rejects.toMatchObject({code: 1101});
  expect(onLoginEnded).toHaveBeenCalledTimes(logins);
  expect(tell.mock.calls).toEqual(told);
});

test.each<[string, () => void, unknown, string]>([
  ['no connection', () => fetchMock.mockRejectedValue(new TypeError('x')), {status: 3000}, '网络超时'],
  ['HTTP 500', () => answers({message: '服务繁忙'}, 500), {message: '服务繁忙'}, '服务繁忙'],
  ['HTTP 404', () => answers('', 404), {message: 'error status is 404'}, 'error status is 404'],
  ['a page in place of JSON', () => answers('<html>'), {name: 'SyntaxError'}, '网络错误'],
  ['a broken HTTP 500', () => answers('<html>', 500), {name: 'SyntaxError'}, '网络错误'],
  ['a wordless HTTP 500', () => answers({}, 500), {}, '网络错误'],
  ['JSON that is no reply', () => answers('null'), {name: 'SyntaxError'}, '网络错误'],
])('%s fails the call and is told', async (_, prepare, failure, text) => {
  prepare();
  await expect(request('/order', {method: 'POST', data: {}})).rejects.toMatchObject(failure as object);
  expect(tell).toHaveBeenCalledWith(text);
});

test('a call that runs past its limit is given up', async () => {
  fetchMock.mockImplementation(
    (_, {signal}) =>
      new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted')))),
  );
  await expect(request('/slow', {method: 'GET', timeout: 20})).rejects.toMatchObject({status: 3000});
});

test('an empty query is written as nothing', () => expect(queryString({})).toBe(''));
