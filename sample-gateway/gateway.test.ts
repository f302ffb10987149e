/** @jest-environment node */
import {createCipheriv} from 'node:crypto';
import {request} from 'node:http';
import {AES_KEY} from '../src/settings';
import {createGateway, type Gateway} from './gateway';
import {drawPicture} from './pictures';
import {codes} from './state/codes';

const HEADERS = {
  source: '2',
  environment: '4',
  site: '1',
  'Accept-Language': 'zh',
  'Content-Type': 'application/json',
};
const CITY = '/manage/mobile/area/findByLocation';

let gateway: Gateway;
let address: string;

beforeAll(async () => {
  gateway = createGateway();
  address = await gateway.listen();
});
beforeEach(() => gateway.reset());
afterAll(() => gateway.close());

type Sent = {body?: unknown; [header: string]: unknown};

/** Node's own client: the test set-up puts the phone's in place of fetch. */
function send(path: string, {body, ...headers}: Sent = {}): Promise<{status?: number; bytes: Buffer}> {
  return new Promise((resolve, reject) => {
    const options = {
      method: body ? 'POST' : 'GET',
      headers: {...HEADERS, ...headers} as Record<string, string>,
    };
    const sent = request(path.startsWith('http') ? path : address + path, options, async answer => {
      const parts: Buffer[] = [];
      for await (const part of answer) parts.push(part);
      resolve({status: answer.statusCode, bytes: Buffer.concat(parts)});
    });
    sent.on('error', reject);
    sent.end(body === undefined || Buffer.isBuffer(body) ? body : JSON.stringify(body));
  });
}
const call = async (...sent: Parameters<typeof send>) => JSON.parse((await send(...sent)).bytes.toString());

function hide(text: string) {
  const cipher = createCipheriv('aes-128-ecb', AES_KEY, null);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
}
const logIn = (account = '13800138000') =>
  call('/member/mobile/login', {body: {account, password: hide('velmora123')}});

test.each([
  ['an unknown endpoint, by its name', '/manage/nothing', {}, 'GET /manage/nothing'],
  ['a known path under another method', CITY, {body: {location: '1,2'}}, `POST ${CITY}`],
  ['a missing header', `${CITY}?location=1,2`, {site: ''}, 'site'],
  ['a missing field', CITY, {}, 'location'],
  [
    'a field of another type',
    '/template/mobile/shopMobile/all',
    {body: {siteId: 1, environment: '4'}},
    'environment',
  ],
])('refuses %s', async (_, path, sent, reason) => {
  const reply = await call(path, sent);
  expect(reply.code).not.toBe(1000);
  expect(reply.message).toContain(reason);
});

test('reads lists from a query whether joined or with indices', async () => {
  const rest = 'shopId=88&current=1&pageSize=10';
  const joined = await call(`/marketing/adorn/goodsListAdorn?idInList=1003,1001&${rest}`);
  const indexed = await call(
    `/marketing/adorn/goodsListAdorn?idInList%5B0%5D=1003&idInList%5B1%5D=1001&${rest}`,
  );
  expect(joined.data.data.map((row: {id: number}) => row.id)).toEqual([1003, 1001]);
  expect(indexed.data).toEqual(joined.data);
});

test('knows a login until it ends', async () => {
  const user = '/member/mobile/login/reget';
  expect((await call(user)).code).toBe(1101);

  const {data} = await logIn();
  expect((await call(user, {token: data.token})).data.phone).toBe('13800138000');
  gateway.reset();
  expect((await call(user, {token: data.token})).code).toBe(1101);
  expect((await logIn('13800138003')).message).toContain('锁定');
});

test('a code from a text message logs in once', async () => {
  const phone = {countryCode: '+86', phone: '13800138001'};
  await call('/member/mobile/login/sendsms', {body: phone});
  const withCode = {body: {...phone, smsCode: codes(gateway).get(phone.phone)}};
  expect((await call('/member/mobile/login/phone', withCode)).data.roles).toHaveLength(2);
  expect((await call('/member/mobile/login/phone', withCode)).code).not.toBe(1000);
});

test('serves an uploaded picture again, byte for byte', async () => {
  const bytes = Buffer.from([0, 13, 10, 255, 45, 45, 13, 10]);
  const body = Buffer.concat([
    Buffer.from('--cut\r\nContent-Disposition: form-data; name="file"; filename="正面.png"\r\n'),
    Buffer.from('Content-Type: image/png\r\n\r\n'),
    bytes,
    Buffer.from('\r\n--cut--\r\n'),
  ]);
  const form = {body, 'Content-Type': 'multipart/form-data; boundary=cut'};
  const [{name, url}] = (await call('/support/file/upload/batch?fileType=1', form)).data;
  expect(name).toBe('正面.png');
  expect((await send(url)).bytes).toEqual(bytes);
});

describe('answers as a test wants it', () => {
  const path = `${CITY}?location=120.1,30.2`;

  test('with other data, as often as asked, and tells what was sent', async () => {
    gateway.answer('GET', CITY, {data: (city: object) => ({...city, cityName: '西湖'}), times: 1});
    expect((await call(path)).data).toMatchObject({cityCode: '330100', cityName: '西湖'});
    expect((await call(path)).data.cityName).toBe('杭州市');
    expect(gateway.sent(CITY)[0].given).toEqual({location: '120.1,30.2'});
  });

  test('with a refusal, an HTTP error, no JSON, late, or not at all', async () => {
    gateway.answer('GET', CITY, {code: 1002, message: '服务繁忙'});
    expect(await call(path)).toMatchObject({code: 1002, message: '服务繁忙'});
    gateway.answer('GET', CITY, {status: 500, body: '<html>'});
    const broken = await send(path);
    expect([broken.status, broken.bytes.toString()]).toEqual([500, '<html>']);
    gateway.answer('GET', CITY, {delay: 60});
    const start = Date.now();
    expect((await call(path)).code).toBe(1000);
    expect(Date.now() - start).toBeGreaterThanOrEqual(55);
    gateway.answer('GET', CITY, {silence: 'cut'});
    await expect(send(path)).rejects.toThrow();
  });
});

test('every picture that the malls name can be drawn, and every activity page opens', async () => {
  const {token} = (await logIn('13800138002')).data;
  const homes = '/template/mobile';
  const goods = 'shopId=88&type=1&current=1&pageSize=300';
  const replies = await Promise.all(
    [
      `${homes}/shopMobile/appShopTypeSelect?environment=4`,
      `${homes}/pageTemplateMobile/findAppEnterpriseTemplateB?siteId=1&shopId=88`,
      `${homes}/pageTemplateMobile/findAppEnterpriseTemplateB?siteId=1&shopId=93`,
      `${homes}/pageTemplateMobile/findAppEnterpriseTemplateC?siteId=1&shopId=89`,
      `${homes}/pageTemplateMobile/findAppEnterpriseTemplateC?siteId=1&shopId=94`,
      `${homes}/memberSelfMobile/memberSelfMain?siteId=1&shopId=901&memberId=3101`,
      `${homes}/memberSelfMobile/memberSelfMain?siteId=1&shopId=9021&memberId=3102`,
      `${homes}/memberChannelMobile/memberChannelMain?shopId=91&memberId=3151&roleId=3351`,
      `/template/adorn/appEnterprise/find?templateId=501`,
      `/marketing/mobile/activity/goodsAreaAdorn?${goods}`,
      `/manage/mobile/informationMobile/list?current=1&pageSize=50`,
    ].map(path => call(path, {token})),
  );
  expect(replies.map(reply => reply.code)).toEqual(replies.map(() => 1000));

  const text = JSON.stringify(replies);
  const pictures = new Set(text.match(/\/pictures\/[\w/-]+\.svg/g));
  expect(pictures.size).toBeGreaterThan(250);
  expect([...pictures].filter(path => !drawPicture(path))).toEqual([]);

  const pages = new Set([...text.matchAll(/"id":(90\d),/g)].map(([, id]) => id));
  const opened = await Promise.all([...pages].map(id => call(`${homes}/activityPage/get?id=${id}`)));
  expect(opened.map(page => page.code)).toEqual(opened.map(() => 1000));
});
